/** Topics of articles. A list may also ask for one as its category. */
export const tags = {
  company: { nameEN: 'Company', nameID: 'Perusahaan' },
  community: { nameEN: 'Community', nameID: 'Komunitas' },
  health: { nameEN: 'Health', nameID: 'Kesehatan' },
  learning: { nameEN: 'Learning', nameID: 'Pembelajaran' },
  workplace: { nameEN: 'Workplace', nameID: 'Tempat Kerja' },
};

/** The portal's articles. Their covers are `pictures/sample/articles/{id}.png`. */
export interface Article {
  /**
   * Must differ for each article and is also part of the path of its cover: "town-hall" needs a
   * picture called town-hall.png. Whoever changes an id has to rename the picture with it.
   */
  id: string;
  /** Days since the article came out. */
  age: number;
  /**
   * The type comes from the keys of the tags object, so a misspelt tag does not compile, and
   * removing a key there shows up as an error at each article that still uses it. Names such as
   * nameEN are looked up by key and not repeated here.
   */
  tags: (keyof typeof tags)[];
  /**
   * Titles and texts are stored in both languages side by side, and none of the four fields is
   * optional, so an article with one language missing does not compile.
   */
  titleEN: string;
  titleID: string;
  /** Each text is a paragraph. */
  textEN: string[];
  /**
   * Follows textEN paragraph by paragraph. The type cannot check that both have the same length,
   * so add or remove paragraphs in pairs. In the list below each article has two in either
   * language.
   */
  textID: string[];
}

/**
 * Stands in order of age, from 0 to 44 days, so the newest article comes first. Nothing here sorts
 * the list, so put a new article where its age belongs. Ages count back from the present day,
 * which keeps the articles equally fresh whenever the sandbox runs, but weekdays and phrases such
 * as "last Saturday" in the texts are plain words that do not move along. Each tag occurs at least
 * three times, so picking one of them as a category still finds something: "company" finds the
 * town hall, the new office and Ramadan. Take care to keep this true when removing an article.
 */
export const articles: Article[] = [
  {
    id: 'town-hall',
    age: 0,
    tags: ['company'],
    titleEN: 'Town Hall: Where We Are Heading This Year',
    titleID: 'Town Hall: Arah Kita Tahun Ini',
    textEN: [
      'Join the Board of Directors in the auditorium on the 3rd floor, or follow the session live from your desk. Doors open at 14:30.',
      'Send your questions before noon. Those that cannot be answered on stage get a written answer within the week.',
    ],
    textID: [
      'Bergabunglah dengan Direksi di auditorium lantai 3, atau ikuti siaran langsung dari meja Anda. Pintu dibuka pukul 14.30.',
      'Kirim pertanyaan Anda sebelum tengah hari. Pertanyaan yang belum terjawab di panggung akan dibalas tertulis dalam minggu ini.',
    ],
  },
  {
    id: 'health',
    age: 1,
    tags: ['health', 'workplace'],
    titleEN: 'Free Medical Check-up at the Tower Clinic',
    titleID: 'Pemeriksaan Kesehatan Gratis di Klinik Tower',
    textEN: [
      'The clinic on the 5th floor offers check-ups every Tuesday and Thursday. It takes about forty minutes, and your results stay with the doctor.',
      'Please do not eat for eight hours before a blood test, and bring your employee card.',
    ],
    textID: [
      'Klinik di lantai 5 membuka pemeriksaan setiap Selasa dan Kamis. Waktunya sekitar empat puluh menit, dan hasilnya hanya disimpan oleh dokter.',
      'Mohon berpuasa delapan jam sebelum tes darah, dan bawa kartu karyawan Anda.',
    ],
  },
  {
    id: 'new-office',
    age: 3,
    tags: ['company', 'workplace'],
    titleEN: 'Our New Floor in Bandung Is Open',
    titleID: 'Lantai Baru Kantor Bandung Sudah Dibuka',
    textEN: [
      'Sixty desks, four meeting rooms and a terrace with a view of Tangkuban Perahu: the second floor of the Bandung office is ready.',
      'Visiting colleagues can reserve a desk in the app, as in Jakarta.',
    ],
    textID: [
      'Enam puluh meja, empat ruang rapat, dan teras dengan pemandangan Tangkuban Perahu: lantai dua kantor Bandung siap dipakai.',
      'Rekan yang berkunjung dapat memesan meja lewat aplikasi, seperti di Jakarta.',
    ],
  },
  {
    id: 'security',
    age: 5,
    tags: ['learning', 'workplace'],
    titleEN: 'Three Signs of a False E-mail',
    titleID: 'Tiga Tanda E-mail Palsu',
    textEN: [
      'It is in a hurry, it comes from an address you do not know, and it wants your password. Our IT team never asks for that.',
      'Forward what looks odd to the helpdesk. A false alarm is better than no alarm.',
    ],
    textID: [
      'Isinya mendesak, alamat pengirimnya tidak Anda kenal, dan ia meminta kata sandi. Tim IT kami tidak pernah memintanya.',
      'Teruskan e-mail yang mencurigakan ke helpdesk. Lebih baik salah lapor daripada tidak melapor.',
    ],
  },
  {
    id: 'trees',
    age: 8,
    tags: ['community'],
    titleEN: 'A Thousand Mangroves for Muara Angke',
    titleID: 'Seribu Mangrove untuk Muara Angke',
    textEN: [
      'Eighty colleagues and their families planted a thousand young mangroves along the coast last Saturday.',
      'The next planting day is in three months. Children are welcome, and boots are provided.',
    ],
    textID: [
      'Delapan puluh rekan bersama keluarga menanam seribu bibit mangrove di sepanjang pantai Sabtu lalu.',
      'Hari menanam berikutnya tiga bulan lagi. Anak-anak boleh ikut, dan sepatu bot disediakan.',
    ],
  },
  {
    id: 'scholarship',
    age: 11,
    tags: ['community', 'learning'],
    titleEN: 'Scholarships for Employees’ Children',
    titleID: 'Beasiswa untuk Anak Karyawan',
    textEN: [
      'Applications are open for children who begin senior high school or university this year. Forty places are available.',
      'You need the last two school reports and a letter in which your child tells what they want to learn.',
    ],
    textID: [
      'Pendaftaran dibuka untuk anak yang masuk SMA atau perguruan tinggi tahun ini. Tersedia empat puluh tempat.',
      'Siapkan dua rapor terakhir dan surat dari anak Anda tentang apa yang ingin dipelajarinya.',
    ],
  },
  {
    id: 'lunch',
    age: 14,
    tags: ['health', 'workplace'],
    titleEN: 'The Canteen Has a New Menu',
    titleID: 'Kantin Punya Menu Baru',
    textEN: [
      'More vegetables, less oil, and a dish from another province every Friday. This week: ayam taliwang from Lombok.',
      'Bring your own box for take-away and pay two thousand rupiah less.',
    ],
    textID: [
      'Lebih banyak sayur, lebih sedikit minyak, dan satu hidangan daerah setiap Jumat. Minggu ini: ayam taliwang dari Lombok.',
      'Bawa kotak makan sendiri dan hemat dua ribu rupiah.',
    ],
  },
  {
    id: 'safety',
    age: 18,
    tags: ['workplace'],
    titleEN: 'Evacuation Drill on Thursday',
    titleID: 'Latihan Evakuasi Hari Kamis',
    textEN: [
      'At ten o’clock the alarm sounds on all floors. Take the stairs, not the lifts, and meet your floor warden on the plaza.',
      'The emergency team counts everyone in the app. Please answer its message, also if you work from home.',
    ],
    textID: [
      'Pukul sepuluh alarm berbunyi di semua lantai. Gunakan tangga, bukan lift, dan temui petugas lantai Anda di plaza.',
      'Tim tanggap darurat mendata semua orang lewat aplikasi. Mohon jawab pesannya, juga bila Anda bekerja dari rumah.',
    ],
  },
  {
    id: 'digital',
    age: 23,
    tags: ['learning'],
    titleEN: 'Learn Data Analysis in Six Evenings',
    titleID: 'Belajar Analisis Data dalam Enam Malam',
    textEN: [
      'The course starts from the very beginning and works with our own network figures. No programming is needed.',
      'There are thirty places. Ask your supervisor first, then enrol with the People team.',
    ],
    textID: [
      'Kursus ini mulai dari dasar dan memakai data jaringan kita sendiri. Tidak perlu bisa pemrograman.',
      'Tersedia tiga puluh tempat. Minta izin atasan Anda, lalu daftar ke tim People.',
    ],
  },
  {
    id: 'sports-day',
    age: 29,
    tags: ['community', 'health'],
    titleEN: 'Retail Sales Wins the Badminton Cup',
    titleID: 'Retail Sales Juara Piala Bulu Tangkis',
    textEN: [
      'After two lost finals Retail Sales beat Network Planning in three sets. The cup now stands in the lobby of the 12th floor.',
      'The futsal season begins next month. Teams of seven can sign up until Friday.',
    ],
    textID: [
      'Setelah dua kali kalah di final, Retail Sales mengalahkan Network Planning dalam tiga set. Pialanya kini ada di lobi lantai 12.',
      'Musim futsal dimulai bulan depan. Tim beranggota tujuh orang dapat mendaftar sampai Jumat.',
    ],
  },
  {
    id: 'giving',
    age: 36,
    tags: ['community', 'health'],
    titleEN: 'Blood Donation: 214 Bags in One Day',
    titleID: 'Donor Darah: 214 Kantong dalam Sehari',
    textEN: [
      'Thank you to everyone who came. It is the highest number since we began nine years ago.',
      'You can donate again after sixty days. The clinic reminds those who wish it.',
    ],
    textID: [
      'Terima kasih kepada semua yang datang. Ini jumlah tertinggi sejak kita mulai sembilan tahun lalu.',
      'Anda dapat mendonor lagi setelah enam puluh hari. Klinik akan mengingatkan bila Anda mau.',
    ],
  },
  {
    id: 'ramadan',
    age: 44,
    tags: ['company', 'workplace'],
    titleEN: 'Working Hours During Ramadan',
    titleID: 'Jam Kerja Selama Ramadan',
    textEN: [
      'The working day ends one hour earlier, at 16:00. Meetings after 15:00 should wait for another day.',
      'The prayer rooms on floors 3, 12 and 21 stay open until after Isya.',
    ],
    textID: [
      'Hari kerja selesai satu jam lebih awal, pukul 16.00. Rapat setelah pukul 15.00 sebaiknya dipindah ke hari lain.',
      'Musala di lantai 3, 12, dan 21 dibuka sampai setelah Isya.',
    ],
  },
];
