import type { NamePool } from './namePool.ts';

/** Indian. */
export const IN: NamePool = {
  firstM: [
    'Aarav', 'Arjun', 'Rohan', 'Vikram', 'Rahul', 'Amit', 'Sanjay', 'Rajesh', 'Suresh', 'Anil', 'Karthik', 'Aditya',
    'Siddharth', 'Nikhil', 'Varun', 'Pranav', 'Manish', 'Deepak', 'Ashok', 'Ravi', 'Vivek', 'Harpreet', 'Gaurav',
    'Abhishek', 'Naveen', 'Sandeep', 'Venkat', 'Ishaan', 'Kabir', 'Dev', 'Imran', 'Farhan', 'Anand', 'Mohan', 'Tarun',
  ],
  firstF: [
    'Priya', 'Ananya', 'Diya', 'Aditi', 'Kavya', 'Neha', 'Pooja', 'Anjali', 'Divya', 'Sneha', 'Lakshmi', 'Meera',
    'Sunita', 'Deepika', 'Shreya', 'Isha', 'Riya', 'Nisha', 'Swati', 'Radhika', 'Aishwarya', 'Kavita', 'Rekha',
    'Pallavi', 'Tanvi', 'Nandini', 'Simran', 'Ritu', 'Madhuri', 'Gayatri', 'Shalini', 'Bhavna', 'Zoya', 'Farzana',
    'Indira',
  ],
  last: [
    'Sharma', 'Patel', 'Singh', 'Kumar', 'Gupta', 'Reddy', 'Nair', 'Iyer', 'Rao', 'Mehta', 'Shah', 'Joshi', 'Verma',
    'Desai', 'Kapoor', 'Malhotra', 'Chopra', 'Banerjee', 'Chatterjee', 'Mukherjee', 'Das', 'Bose', 'Ghosh', 'Sen',
    'Menon', 'Pillai', 'Krishnan', 'Subramanian', 'Naidu', 'Shetty', 'Kulkarni', 'Patil', 'Deshpande', 'Jain',
    'Agarwal', 'Mishra', 'Pandey', 'Tiwari', 'Yadav', 'Chauhan', 'Thakur', 'Saxena', 'Srivastava', 'Bhatt', 'Trivedi',
    'Gill', 'Sandhu', 'Dhillon', 'Khan', 'Ahmed', 'Siddiqui', 'Qureshi', 'Rahman', 'Chowdhury', 'Hegde', 'Sinha',
    'Bhatia', 'Arora', 'Sethi', "D'Souza",
  ],
};

/** Arabic, romanised. */
export const AR: NamePool = {
  firstM: [
    'Mohammed', 'Ahmed', 'Ali', 'Omar', 'Khalid', 'Youssef', 'Hassan', 'Hussein', 'Ibrahim', 'Abdullah', 'Faisal',
    'Tariq', 'Karim', 'Samir', 'Nasser', 'Rashid', 'Saeed', 'Hamad', 'Majid', 'Walid', 'Ziad', 'Bilal', 'Mustafa',
    'Mahmoud', 'Adel', 'Fahad', 'Sultan', 'Salem', 'Jamal', 'Rami', 'Hamza', 'Anas', 'Marwan', 'Nabil', 'Yasser',
  ],
  firstF: [
    'Fatima', 'Aisha', 'Maryam', 'Layla', 'Nour', 'Salma', 'Huda', 'Amal', 'Rania', 'Dina', 'Yasmin', 'Hana', 'Lina',
    'Reem', 'Noura', 'Mona', 'Samira', 'Khadija', 'Zainab', 'Farah', 'Dalia', 'Hessa', 'Latifa', 'Nadia', 'Rasha',
    'Asma', 'Iman', 'Ghada', 'Lubna', 'Maha', 'Sahar', 'Wafa', 'Shaikha', 'Najla', 'Jamila',
  ],
  last: [
    'Al-Mansouri', 'Al-Farsi', 'Al-Hashimi', 'Al-Rashid', 'Al-Harbi', 'Al-Qahtani', 'Al-Otaibi', 'Al-Ghamdi',
    'Al-Zahrani', 'Al-Dosari', 'Al-Mutairi', 'Al-Shammari', 'Al-Suwaidi', 'Al-Mazrouei', 'Al-Kaabi', 'Al-Marri',
    'Al-Kuwari', 'Al-Balushi', 'Al-Hinai', 'Al-Ali', 'Haddad', 'Khoury', 'Nassar', 'Saleh', 'Hamdan', 'Khalil',
    'Mansour', 'Darwish', 'Sabbagh', 'Najjar', 'Awad', 'Barakat', 'Hijazi', 'Jaber', 'Kanaan', 'Masri', 'Qasim',
    'Shaheen', 'Suleiman', 'Taha', 'Yassin', 'Zidan', 'Farouk', 'Fahmy', 'Hegazy', 'Mostafa', 'Ramadan', 'Shawky',
    'El-Sayed', 'Abdel-Aziz', 'Benali', 'Bennani', 'Alaoui', 'Idrissi', 'Tazi', 'Berrada', 'El-Amrani', 'Chraibi',
    'Othman', 'Bakr',
  ],
};

/** Turkish. */
export const TR: NamePool = {
  firstM: [
    'Mehmet', 'Ahmet', 'Emre', 'Burak', 'Murat', 'Can', 'Cem', 'Kerem', 'Mert', 'Serkan', 'Hakan', 'Onur', 'Tolga',
    'Volkan', 'Barış', 'Oğuz', 'Kaan', 'Eren', 'Yusuf', 'Selim', 'Kemal', 'Levent', 'Uğur', 'Gökhan', 'Çağlar',
  ],
  firstF: [
    'Ayşe', 'Fatma', 'Zeynep', 'Elif', 'Emine', 'Merve', 'Esra', 'Büşra', 'Selin', 'Ebru', 'Özlem', 'Derya', 'Gül',
    'Ceren', 'Defne', 'Ece', 'İrem', 'Pınar', 'Seda', 'Tuğba', 'Yasemin', 'Aslı', 'Burcu', 'Gizem', 'Şebnem',
  ],
  last: [
    'Yılmaz', 'Kaya', 'Demir', 'Şahin', 'Çelik', 'Yıldız', 'Yıldırım', 'Öztürk', 'Aydın', 'Özdemir', 'Arslan', 'Doğan',
    'Kılıç', 'Aslan', 'Çetin', 'Kara', 'Koç', 'Kurt', 'Özkan', 'Şimşek', 'Polat', 'Korkmaz', 'Çakır', 'Erdem', 'Güneş',
    'Aksoy', 'Yavuz', 'Bulut', 'Keskin', 'Ünal', 'Turan', 'Güler', 'Bozkurt', 'Taş', 'Acar',
  ],
};
