/** How far from the warehouse in Jakarta: the city itself, the rest of Java, or another island. */
export type Zone = 'jakarta' | 'java' | 'islands';

/**
 * One postal code with its place names and its centre. The zone decides parcel prices and payment
 * conditions, and whether a rider comes at all.
 */
export interface Area {
  /**
   * The key for areaOf, kept as text. Each code stands once in the table; areaOf would never reach
   * a second row with the same one.
   */
  zipCode: string;
  subDistrict: string;
  district: string;
  city: string;
  province: string;
  zone: Zone;
  /**
   * In degrees, negative south of the equator: Gambir has -6.1754, while Medan is the one city
   * here with a positive value.
   */
  latitude: number;
  longitude: number;
  street: string;
  /** Places that the search finds, lying around the centre. */
  landmarks: string[];
}

/**
 * A compact form for the table below. Latitude comes before longitude, and every string after the
 * street is a landmark, so the street cannot be left out.
 */
type Row = [
  zipCode: string,
  subDistrict: string,
  district: string,
  latitude: number,
  longitude: number,
  street: string,
  ...landmarks: string[],
];

/**
 * Gives all rows of one city the same city, province and zone, so that these are written once per
 * group.
 */
const inCity = (city: string, province: string, zone: Zone, ...rows: Row[]): Area[] =>
  rows.map(([zipCode, subDistrict, district, latitude, longitude, street, ...landmarks]) => ({
    zipCode,
    subDistrict,
    district,
    city,
    province,
    zone,
    latitude,
    longitude,
    street,
    landmarks,
  }));

// prettier-ignore
export const areas = [
  ...inCity('Jakarta Pusat', 'DKI Jakarta', 'jakarta',
    ['10110', 'Gambir', 'Gambir', -6.1754, 106.8272, 'Jl. Medan Merdeka', 'Monumen Nasional', 'Stasiun Gambir'],
    ['10310', 'Menteng', 'Menteng', -6.1985, 106.8325, 'Jl. Imam Bonjol', 'Taman Suropati', 'Taman Menteng'],
    ['10330', 'Cikini', 'Menteng', -6.191, 106.8395, 'Jl. Cikini Raya', 'Stasiun Cikini'],
    ['10270', 'Gelora', 'Tanah Abang', -6.2183, 106.8022, 'Jl. Gerbang Pemuda', 'Stadion Utama Senayan'],
  ),
  ...inCity('Jakarta Selatan', 'DKI Jakarta', 'jakarta',
    ['12820', 'Tebet Timur', 'Tebet', -6.2281, 106.8552, 'Jl. Tebet Raya', 'Stasiun Tebet', 'Pasar Tebet Timur'],
    ['12810', 'Tebet Barat', 'Tebet', -6.2375, 106.8485, 'Jl. Tebet Barat Dalam', 'Taman Tebet'],
    ['12870', 'Menteng Dalam', 'Tebet', -6.2243, 106.8429, 'Jl. Casablanca Raya', 'Apartemen Casablanca'],
    ['12160', 'Melawai', 'Kebayoran Baru', -6.2445, 106.8007, 'Jl. Melawai Raya', 'Terminal Blok M'],
  ),
  ...inCity('Jakarta Barat', 'DKI Jakarta', 'jakarta',
    ['11110', 'Pinangsia', 'Taman Sari', -6.1352, 106.8133, 'Jl. Pintu Besar Utara', 'Kota Tua', 'Stasiun Jakarta Kota'],
  ),
  ...inCity('Jakarta Timur', 'DKI Jakarta', 'jakarta',
    ['13220', 'Rawamangun', 'Pulo Gadung', -6.1955, 106.8837, 'Jl. Pemuda', 'Velodrom Rawamangun'],
  ),
  ...inCity('Bandung', 'Jawa Barat', 'java',
    ['40111', 'Braga', 'Sumur Bandung', -6.9175, 107.6093, 'Jl. Braga', 'Gedung Merdeka'],
    ['40135', 'Dago', 'Coblong', -6.8795, 107.6165, 'Jl. Ir. H. Juanda', 'Taman Budaya Dago'],
  ),
  ...inCity('Yogyakarta', 'DI Yogyakarta', 'java',
    ['55271', 'Sosromenduran', 'Gedongtengen', -7.7916, 110.3647, 'Jl. Malioboro', 'Stasiun Tugu'],
  ),
  ...inCity('Surabaya', 'Jawa Timur', 'java',
    ['60281', 'Gubeng', 'Gubeng', -7.2723, 112.7495, 'Jl. Raya Gubeng', 'Stasiun Gubeng'],
  ),
  ...inCity('Denpasar', 'Bali', 'islands',
    ['80226', 'Renon', 'Denpasar Selatan', -8.6785, 115.2385, 'Jl. Tukad Balian', 'Lapangan Renon'],
  ),
  ...inCity('Medan', 'Sumatera Utara', 'islands',
    ['20111', 'Kesawan', 'Medan Barat', 3.5897, 98.6781, 'Jl. Ahmad Yani', 'Lapangan Merdeka Medan'],
  ),
  ...inCity('Makassar', 'Sulawesi Selatan', 'islands',
    ['90112', 'Losari', 'Ujung Pandang', -5.1437, 119.4085, 'Jl. Penghibur', 'Pantai Losari'],
  ),
];

/**
 * Undefined for an unknown or missing code; callers turn that into a refusal or NaN.
 */
export const areaOf = (zipCode?: string) => areas.find(area => area.zipCode === zipCode);

// In degrees: some 15 km.
const REACH = 0.14;

/** The area whose centre is nearest to "latitude,longitude"; none far from all. */
export function areaAt(latlong = '') {
  // Text without two numbers leaves NaN or undefined here. The distances then become NaN, no
  // comparison with REACH holds, and the result is undefined without a separate check.
  const [latitude, longitude] = latlong.split(',').map(parseFloat);
  // Treats degrees as a flat grid, which serves near the equator, where a degree of longitude is
  // about as long as one of latitude.
  const distance = (area: Area) => Math.hypot(area.latitude - latitude, area.longitude - longitude);
  // The filter makes a new array, so sorting does not reorder the shared table. For "-6.2,106.84",
  // Menteng at about 0.0076 degrees comes before Cikini at about 0.0090.
  return areas
    .filter(area => distance(area) < REACH)
    .sort((a, b) => distance(a) - distance(b))
    .at(0);
}

/**
 * Ignores case and word order and matches parts of words, so "timur teb" finds "Tebet Timur".
 */
export function hasEveryWord(text: string, searched: string) {
  // Commas and plus signs separate words just as spaces do; match gives null when nothing is left.
  const words = searched.toLowerCase().match(/[^\s,+]+/g) ?? [];
  // A blank search finds nothing. Without the length check it would find everything, as every() is
  // true for an empty list.
  return words.length > 0 && words.every(word => text.toLowerCase().includes(word));
}
