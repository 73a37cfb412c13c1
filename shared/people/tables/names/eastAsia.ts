import type { NamePool } from './namePool.ts';

/** Japanese, romanised. */
export const JP: NamePool = {
  firstM: [
    'Haruto', 'Sota', 'Yuto', 'Ren', 'Hiroshi', 'Takashi', 'Kenji', 'Daiki', 'Takumi', 'Kenta', 'Shota', 'Ryota',
    'Kazuki', 'Naoki', 'Satoshi', 'Makoto', 'Yusuke', 'Tatsuya', 'Koji', 'Masato', 'Shinji', 'Takeshi', 'Daisuke',
    'Hideki', 'Osamu', 'Ichiro', 'Kaito', 'Riku', 'Hayato', 'Tsubasa', 'Minoru', 'Noboru', 'Yutaka', 'Shun', 'Keisuke',
  ],
  firstF: [
    'Yui', 'Sakura', 'Hina', 'Aoi', 'Yuna', 'Misaki', 'Nanami', 'Ayaka', 'Haruka', 'Emi', 'Yoko', 'Keiko', 'Naomi',
    'Tomoko', 'Akiko', 'Megumi', 'Kaori', 'Mayumi', 'Yumi', 'Asuka', 'Chihiro', 'Natsuki', 'Mio', 'Rina', 'Saki',
    'Miyu', 'Kanako', 'Eriko', 'Noriko', 'Sayaka', 'Mariko', 'Ayumi', 'Nozomi', 'Shiori', 'Hitomi',
  ],
  last: [
    'Sato', 'Suzuki', 'Takahashi', 'Tanaka', 'Watanabe', 'Ito', 'Yamamoto', 'Nakamura', 'Kobayashi', 'Kato', 'Yoshida',
    'Yamada', 'Sasaki', 'Yamaguchi', 'Matsumoto', 'Inoue', 'Kimura', 'Hayashi', 'Shimizu', 'Yamazaki', 'Mori', 'Abe',
    'Ikeda', 'Hashimoto', 'Yamashita', 'Ishikawa', 'Nakajima', 'Maeda', 'Fujita', 'Ogawa', 'Goto', 'Okada', 'Hasegawa',
    'Murakami', 'Kondo', 'Ishii', 'Saito', 'Sakamoto', 'Endo', 'Aoki', 'Fujii', 'Nishimura', 'Fukuda', 'Ota', 'Miura',
    'Fujiwara', 'Okamoto', 'Matsuda', 'Nakagawa', 'Nakano', 'Harada', 'Ono', 'Tamura', 'Takeuchi', 'Kaneko', 'Wada',
    'Nakayama', 'Ishida', 'Ueda', 'Morita',
  ],
};

/** Korean, romanised. */
export const KR: NamePool = {
  firstM: [
    'Min-jun', 'Seo-jun', 'Do-yun', 'Ji-ho', 'Ha-jun', 'Jun-seo', 'Hyun-woo', 'Ji-hoon', 'Woo-jin', 'Sung-min',
    'Dong-hyun', 'Jae-hyun', 'Tae-yang', 'Sang-hoon', 'Young-ho', 'Jin-woo', 'Seung-ho', 'Kyung-soo', 'Byung-chul',
    'Min-ho', 'Joon-ho', 'Tae-hyun', 'Chang-min', 'Hoon', 'Chul',
  ],
  firstF: [
    'Seo-yeon', 'Ji-woo', 'Ha-eun', 'Min-seo', 'Soo-ah', 'Ji-yoo', 'Chae-won', 'Yu-jin', 'Eun-ji', 'Hye-jin',
    'Ji-young', 'Mi-kyung', 'Soo-jin', 'Eun-young', 'Na-yeon', 'Da-eun', 'Ye-jin', 'So-hee', 'Hyun-joo', 'Bo-ra',
    'Su-bin', 'Yeon-hee', 'Sun-hwa', 'Ara', 'Nari',
  ],
  last: [
    'Kim', 'Lee', 'Park', 'Choi', 'Jung', 'Kang', 'Cho', 'Yoon', 'Jang', 'Lim', 'Han', 'Oh', 'Seo', 'Shin', 'Kwon',
    'Hwang', 'Ahn', 'Song', 'Jeon', 'Hong', 'Yoo', 'Ko', 'Moon', 'Yang', 'Son', 'Bae', 'Baek', 'Heo', 'Nam', 'Shim',
    'Noh', 'Ha', 'Kwak', 'Sung', 'Cha',
  ],
};

/** Chinese, romanised. */
export const CN: NamePool = {
  firstM: [
    'Wei', 'Jun', 'Hao', 'Lei', 'Ming', 'Qiang', 'Yong', 'Jie', 'Tao', 'Chao', 'Bo', 'Peng', 'Gang', 'Feng', 'Bin',
    'Yu', 'Xin', 'Jian', 'Long', 'Hui', 'Haoran', 'Zihao', 'Yuxuan', 'Junjie', 'Zhiwei', 'Jianguo', 'Weiming',
    'Xiaolong', 'Zhiqiang', 'Wenbo', 'Tianyu', 'Yifan', 'Guang', 'Cheng', 'Dong',
  ],
  firstF: [
    'Fang', 'Na', 'Min', 'Jing', 'Li', 'Yan', 'Juan', 'Xia', 'Mei', 'Ling', 'Ying', 'Hong', 'Ping', 'Lan', 'Qian', 'Yu',
    'Xin', 'Hui', 'Ting', 'Xue', 'Xiuying', 'Yuting', 'Xinyi', 'Zihan', 'Shiyu', 'Meiling', 'Xiaoyan', 'Lihua', 'Jiayi',
    'Ruoxi', 'Yuying', 'Huimin', 'Shu', 'Dan', 'Wei',
  ],
  last: [
    'Wang', 'Li', 'Zhang', 'Liu', 'Chen', 'Yang', 'Huang', 'Zhao', 'Wu', 'Zhou', 'Xu', 'Sun', 'Ma', 'Zhu', 'Hu', 'Guo',
    'He', 'Gao', 'Lin', 'Luo', 'Zheng', 'Liang', 'Xie', 'Song', 'Tang', 'Han', 'Feng', 'Deng', 'Cao', 'Peng', 'Zeng',
    'Xiao', 'Tian', 'Dong', 'Yuan', 'Pan', 'Yu', 'Jiang', 'Cai', 'Du', 'Ye', 'Cheng', 'Su', 'Wei', 'Lu', 'Ding', 'Ren',
    'Shen', 'Yao', 'Cui', 'Zhong', 'Tan', 'Fan', 'Jin', 'Shi', 'Liao', 'Jia', 'Xia', 'Fu', 'Fang',
  ],
};

/** Thai, romanised. */
export const TH: NamePool = {
  firstM: [
    'Somchai', 'Somsak', 'Anan', 'Niran', 'Kittisak', 'Thanawat', 'Nattapong', 'Chaiwat', 'Prasert', 'Surachai',
    'Wichai', 'Arthit', 'Krit', 'Pongsak', 'Sarawut', 'Teerapat', 'Apichart', 'Boonmee', 'Narong', 'Worawut',
  ],
  firstF: [
    'Malee', 'Siriporn', 'Sunisa', 'Kanya', 'Ratana', 'Pornthip', 'Nattaya', 'Supaporn', 'Wanida', 'Achara', 'Busaba',
    'Kanokwan', 'Pimchanok', 'Duangjai', 'Orathai',
  ],
  last: [
    'Saetang', 'Srisuk', 'Wongsawat', 'Chaiyaporn', 'Rattanakorn', 'Suwannarat', 'Boonmak', 'Thongchai', 'Kaewkla',
    'Jaidee', 'Sukprasert', 'Phromma', 'Intarasuk', 'Chanthara', 'Saengthong', 'Panyarat', 'Siriwan', 'Wattana',
    'Kittikun', 'Bunnak', 'Charoensuk', 'Thongdee', 'Maneerat', 'Sombat', 'Ruangrit',
  ],
};
