const withoutTag = (text: string) => text.replace(/^\s*<[^<>]*>|<\/[^<>]*>\s*$/g, '');

/** Reads "<h1>Heading</h1><br>Text". Banners without both parts have their text in the picture. */
export function bannerText(content: string) {
  const [heading, subheading] = content.split('<br>');
  return subheading === undefined ? undefined : { heading: withoutTag(heading), subheading };
}
