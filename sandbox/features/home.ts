/*
 * Builds what the home screen shows: banners, menus, its settings and a referral picture. It keeps
 * no state; each answer comes from fixed data, filtered for the caller, with links put under the
 * base address of the call. The menu is built by recursion, one level of entries at a time.
 */
import { baseOf, envelope, type Backend, type Call } from '../backend';
import type { Employee } from '../seeds/employees';
import { drawer, features, type MenuEntry } from '../seeds/menus';
import { isGuest } from '../seeds/who-sees-what';
import { sendPicture } from '../send-picture';

/**
 * This is the default for menu entries without seenBy, so guests see only entries that let them in
 * explicitly.
 */
const isOwn = (employee: Employee) => !isGuest(employee);

/** The backend sends names with entities, and numbers partly as text. */
function menuFor(call: Call, entries: MenuEntry[], above = ''): object[] {
  const icons = `${baseOf(call)}/pictures/sample/menu`;
  // A parent shows as soon as one entry below it does, and its own seenBy is not asked. A parent
  // with an empty subMenu stays hidden.
  const isSeen = ({ subMenu, seenBy = isOwn }: MenuEntry): boolean =>
    subMenu ? subMenu.some(isSeen) : seenBy(call.employee);
  // Filtering comes before numbering, so hidden entries leave no gaps, and an ID may differ
  // between employees. The third entry under the second gets 2.3. The seqNo alternates between
  // number and text: 1, '2', 3. An entry without a subMenu gets an empty list, which ends the
  // recursion.
  return entries.filter(isSeen).map(({ icon, nameEN, nameID, target, subMenu = [] }, at) => ({
    ID: `${above}${at + 1}`,
    nameEN: nameEN.replaceAll('&', '&amp;'),
    nameID: nameID.replaceAll('&', '&amp;'),
    status: 1,
    seqNo: at % 2 === 0 ? at + 1 : String(at + 1),
    iconSmall: icon && `${icons}/${icon}.png`,
    iconBig: icon && `${icons}/${icon}.png`,
    target: target?.replace(/^portal/, `${baseOf(call)}/portal/en`),
    subMenu: menuFor(call, subMenu, `${above}${at + 1}.`),
  }));
}

/** The pictures of banners without content hold their words themselves. */
const banners = (call: Call) => [
  {
    id: 'steps',
    contentEN:
      '<h3>10,000 Steps a Day Challenge</h3><br>Join this week and collect points with your team',
    contentID:
      '<h3>Tantangan 10.000 Langkah Sehari</h3><br>Ikuti minggu ini dan kumpulkan poin bersama tim',
    targetMobileURL: `${baseOf(call)}/portal/en?challengeID=steps`,
  },
  {
    id: 'town-hall',
    targetMobileURL: `${baseOf(call)}/portal/en/news-article/town-hall`,
  },
  {
    id: 'benefits',
    contentEN: '<h3>Your Benefits at a Glance</h3><br>See what the company pays for your family',
    contentID: '<h3>Semua Tunjangan Anda</h3><br>Lihat apa yang ditanggung untuk keluarga Anda',
    targetMobileURL: `${baseOf(call)}/portal/en/page/employee-benefits`,
  },
];

/**
 * Guests do not get the benefits banner; it is dropped before seqNo is given, so the numbers still
 * run from 1. Each banner's id is also the name of its picture.
 */
export default (): Backend => ({
  'GET /cms/banner/myBanner/HOME': (call) =>
    envelope(
      banners(call)
        .filter(({ id }) => id !== 'benefits' || isOwn(call.employee))
        .map((banner, at) => ({
          ...banner,
          bannerID: banner.id,
          seqNo: at + 1,
          lowResURL: `${baseOf(call)}/pictures/sample/banners/${banner.id}.png`,
          updatedAt: '2026-01-05',
        })),
    ),
  'GET /user/myMenu': (call) =>
    envelope(menuFor(call, call.query.feature === 'true' ? features : drawer)),
  'GET /form/config-home-page': () =>
    envelope({ eMarket: 1, auction: '1', newsAndArticle: true, spotlight: 1, coachMentoring: 1 }),
  /** The real backend draws a code for each employee. */
  'GET /cms/qrCode/Tavira': ({ reply }) => sendPicture(reply, 'sample/referral.png'),
});
