/**
 * Holds the texts of the portal pages as pairs, English first, and looks them up by page name. A
 * name without a text of its own gets the general pair, so pageText returns something to show for
 * an unknown page as well.
 */
type InBoth = [english: string, indonesian: string];

/**
 * The keys match the last part of the "portal/page/" targets in the menus, so rename both
 * together. The undefined in the type makes the compiler demand a fallback.
 */
const texts: Record<string, InBoth | undefined> = {
  'tower-clinic': [
    'The clinic on the 3rd floor is open from Monday to Friday, 08.00 to 17.00. Bring your employee card; no appointment is needed.',
    'Klinik di lantai 3 buka Senin sampai Jumat, 08.00 sampai 17.00. Bawa kartu karyawan Anda; tidak perlu janji temu.',
  ],
  'office-rules': [
    'Reserve your place a day ahead, answer the assessment in the morning, and show its QR code at the door. Cancel what you do not need, so that a colleague can have it.',
    'Pesan tempat Anda sehari sebelumnya, isi asesmen di pagi hari, dan tunjukkan kode QR di pintu masuk. Batalkan yang tidak Anda perlukan, agar rekan lain dapat memakainya.',
  ],
  coaching: [
    'Choose a topic, enrol in a session, and meet your mentor online or in one of our offices. Whoever has something to pass on can become a mentor, too.',
    'Pilih topik, daftar ke sebuah sesi, lalu temui mentor Anda secara daring atau di salah satu kantor kami. Siapa pun yang ingin berbagi ilmu juga bisa menjadi mentor.',
  ],
  'market-terms': [
    'Sell only what is yours, describe it honestly, and agree with the buyer on payment and delivery. The company takes no part in the sale.',
    'Jual hanya barang milik Anda sendiri, jelaskan dengan jujur, dan sepakati pembayaran serta pengiriman dengan pembeli. Perusahaan tidak terlibat dalam penjualan.',
  ],
};

/**
 * Must stay filled in both languages, since nothing comes after it.
 */
const usual: InBoth = [
  'Everything that colleagues ask most, on one page.',
  'Semua yang paling sering ditanyakan rekan, dalam satu halaman.',
];

/** What a page of the portal says, in both languages. */
export const pageText = (name: string) => texts[name] ?? usual;
