const FNV_OFFSET_BASIS = 2_166_136_261;
const FNV_PRIME = 16_777_619;

/** 32-bit FNV-1a over the text's UTF-16 code units: the usual seed of an `Rng`. `salt` alters the start value. */
export function hash32(text: string, salt = 0): number {
  let hash = FNV_OFFSET_BASIS ^ salt;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), FNV_PRIME);
  return hash >>> 0;
}

/** The MurmurHash3 finaliser: spreads neighbouring numbers over all 32 bits. */
export function mix32(n: number): number {
  let hash = Math.imul(n ^ (n >>> 16), 2_246_822_507);
  hash = Math.imul(hash ^ (hash >>> 13), 3_266_489_909);
  return (hash ^ (hash >>> 16)) >>> 0;
}
