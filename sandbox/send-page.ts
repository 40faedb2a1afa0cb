/*
 * Writes the HTML pages of the sandbox and the pieces they consist of. `sendPage` puts a finished
 * body into a common frame with styles, `linkTo` makes one row for such a body, and `escaped`
 * turns plain text into text that can stand in markup. `sendPage` inserts title, body and language
 * as they are, so callers must escape plain text before they pass it.
 */
import type { FastifyReply } from 'fastify';

import type { Employee } from './seeds/employees';

/** Answers with a web page, as the company's other servers do. */
export const sendPage = (reply: FastifyReply, title: string, body: string, language = 'en') =>
  reply.type('text/html').send(`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <link rel="stylesheet" href="/_sandbox/fonts.css" />
    <style>
      * { box-sizing: border-box; }
      body { margin: 0 auto; padding: 28px 20px; max-width: 720px; font: 14px/22px Jakarta, system-ui, sans-serif; color: #1f2a44; background: #fff; overflow-wrap: anywhere; text-rendering: geometricPrecision; }
      h1 { margin: 0 0 16px; font-size: 24px; line-height: 32px; }
      h2 { margin: 28px 0 8px; font-size: 16px; line-height: 22px; }
      p { margin: 0 0 16px; }
      a { color: #164396; font-weight: 700; }
      a.row { display: flex; align-items: center; gap: 12px; min-height: 52px; padding: 8px 0; border-top: 1px solid #dfe6f3; color: inherit; text-decoration: none; }
      a.row:hover { background: #eaf1fb; }
      a.row img { width: 40px; height: 40px; border-radius: 20px; }
      small, dt { display: block; font-size: 12px; font-weight: 400; line-height: 16px; color: #5b667e; }
      dl { margin: 0 0 28px; }
      dd { margin: 0 0 12px; }
      img.cover { display: block; width: 100%; margin: 0 0 20px; border-radius: 16px; }
      app-header, .et-l { display: block; margin: -28px -20px 28px; padding: 16px 20px; background: #164396; color: #fff; font-weight: 700; }
      app-header p { margin: 0; }
      fieldset { margin: 0 0 16px; padding: 0; border: 0; }
      legend, label.field { display: block; margin: 0 0 8px; padding: 0; font-weight: 700; }
      label.choice { display: flex; align-items: center; gap: 8px; min-height: 44px; }
      input[type='radio'] { width: 20px; height: 20px; margin: 0; accent-color: #164396; }
      textarea, input[type='password'] { display: block; width: 100%; margin: 8px 0 16px; padding: 12px 16px; border: 1px solid #a1abc0; border-radius: 15px; font: inherit; font-weight: 400; }
      textarea { min-height: 96px; }
      button { width: 100%; min-height: 48px; padding: 0 20px; border: 0; border-radius: 25px; background: #164396; color: #fff; font: inherit; font-weight: 700; cursor: pointer; }
      button:active { opacity: 0.7; }
      button, textarea { text-rendering: inherit; }
      :focus-visible { outline: 3px solid #16439640; }
    </style>
  </head>
  <body>${body}</body>
</html>`);

/** A link to a person, with the photo, the name and a short text. */
export function linkTo({ name, photo }: Employee, address: string, ...told: string[]) {
  // Each text is escaped before it gets its tags, since escaping the joined string would show the
  // tags as text. Without any texts this is an empty string, and the row has only the name.
  const lines = told.map((line) => `<small>${escaped(line)}</small>`).join('');
  return `<a class="row" href="${escaped(address)}"><img src="/prod/pictures/sample/people/${photo}.png" alt="" /><span>${escaped(name)}${lines}</span></a>`;
}

/**
 * Replaces a character by its numeric reference, so "<" becomes "&#60;". Single quotes stay, so
 * attributes need double quotes, as in `linkTo`. Escape a text only once: a second pass turns
 * "&#60;" into "&#38;#60;", and the reader sees the code. Values other than strings are converted
 * first, so null gives "null".
 */
export const escaped = (text: unknown) =>
  String(text).replace(/[&<>"]/g, (char) => `&#${char.charCodeAt(0)};`);
