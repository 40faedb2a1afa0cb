/*
 * Plays the vendor of a chat bot: a sign-in that hands out a token, a contact list behind that
 * token, and the page of the bot itself. The routes share one list of contacts, which is replaced
 * and not changed in place. Opening the bot page marks the survey field of the matching contact,
 * and the next read of the contacts shows it.
 */
import { withoutSignIn, type Backend, type Call } from '../backend';
import { employees } from '../seeds/employees';
import { escaped, sendPage } from '../send-page';

const TOKEN = 'chat-vendor-token';

/**
 * What is stored for a contact. The fields of workedOut are added only when contacts are read.
 */
interface Contact {
  id: string;
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
  /**
   * The bot page finds its contact by the first entry, which is seeded with the employeeId.
   */
  socialIdWebchat: string[];
  /** Each text is JSON. */
  additionalField: string[];
}

/** The vendor computes these fields, and refuses a contact that holds them. */
const workedOut = ({ firstName, lastName, phone, email, additionalField }: Contact) => ({
  username: email,
  socialAccounts: [],
  additionalFieldsObject: additionalField.map((text) => JSON.parse(text)),
  influencerCategory: 'NONE',
  prettyCreatedDate: 'a year ago',
  rating: 0,
  contactAccountIds: [],
  contactTouchpoints: ['WEBCHAT'],
  additionalFieldValueAsMap: {},
  availableTouchpoints: ['WEBCHAT'],
  contactPhoneFormatted: phone,
  haveAnySocialAccounts: false,
  liveChatAccount: `${firstName} ${lastName}`,
  contactEmailFormated: email,
  vipStatus: false,
});

/**
 * The value is the text "true" or "false" and not a boolean, inside an object that is itself
 * turned into text.
 */
const surveyField = (value: boolean) => JSON.stringify({ name: 'survey', value: String(value) });

const seedContacts = (): Contact[] =>
  employees.map(({ id, name, email, mobilePhone, employeeId, department }) => {
    // A name of one word gets an empty last name, and words after the second are left out.
    const [firstName, lastName = ''] = name.split(' ');
    return {
      id: `contact-${id}`,
      firstName,
      lastName,
      phone: mobilePhone,
      email,
      socialIdWebchat: [employeeId],
      additionalField: [
        JSON.stringify({ name: 'department', value: department }),
        surveyField(false),
      ],
    };
  });

/** The vendor's replies have no envelope, and it accepts only its own token. */
const forVendorToken = <Body>(handler: (call: Call<Body>) => unknown) =>
  withoutSignIn<Body>((call) =>
    call.headers.authorization === `Bearer ${TOKEN}`
      ? handler(call)
      : call.reply.code(401).send({ error: 'invalid_token' }),
  );

export default (): Backend => {
  // Reassigned by the update and by the bot page, so handlers have to read this variable at each
  // call and not hold on to an earlier list.
  let contacts = seedContacts();
  return {
    'POST /chat/dolphin/apiv1/graph/auth': withoutSignIn<{ username?: string; password?: string }>(
      ({ body, reply }) =>
        body?.username && body.password
          ? { token: TOKEN }
          : reply.code(401).send({ error: 'invalid_account' }),
    ),

    'GET /chat/dolphin/apiv1/graph/contacts': forVendorToken(({ query }) => {
      // An absent filter becomes an empty text, with which any text starts, so it lets all
      // contacts through.
      const { firstName = '', lastName = '', phone = '', start = '0', count = '10' } = query;
      const found = contacts.filter(
        (contact) =>
          contact.firstName.startsWith(firstName) &&
          contact.lastName.startsWith(lastName) &&
          contact.phone.startsWith(phone),
      );
      // Query values are texts. Without Number, a start of 10 and a count of 10 would join to
      // "1010" and not add up to 20.
      const data = found.slice(Number(start), Number(start) + Number(count));
      return { data: data.map((contact) => ({ ...contact, ...workedOut(contact) })) };
    }),

    'PUT /chat/dolphin/apiv1/graph/contacts/update/:id': forVendorToken<Contact>(
      ({ params, body, reply }) => {
        const contact = contacts.find(({ id }) => id === params.id);
        if (!contact) return reply.code(404).send({ error: 'unknown_contact' });
        // One computed field is enough to refuse the whole update, even if its value is unchanged.
        // A contact can therefore not be sent back just as it was read; the caller must first take
        // these fields out.
        const refused = Object.keys(workedOut(contact)).filter((name) => name in body);
        if (refused.length > 0) return reply.code(400).send({ error: 'read_only', refused });
        // Fields in the body win and the others stay. A list such as additionalField is replaced
        // as a whole, so the caller has to send all its entries.
        contacts = contacts.map((other) => (other === contact ? { ...contact, ...body } : other));
        return { success: true };
      },
    ),

    /** Users who have talked to the bot are asked for their opinion. */
    'GET /chat/bot': withoutSignIn(({ query, reply }) => {
      contacts = contacts.map((contact) => {
        // An unknown customer changes no contact, but still gets the page.
        if (contact.socialIdWebchat[0] !== query.customerId) return contact;
        // The old survey entry goes before the new one is added, so repeated visits don't pile up
        // entries.
        const others = contact.additionalField.filter((text) => JSON.parse(text).name !== 'survey');
        return { ...contact, additionalField: [...others, surveyField(true)] };
      });
      return sendPage(reply, 'Kivo Chatbot', bot(query.name?.split(' ')[0] ?? ''));
    }),
  };
};

/**
 * The keys become the labels of the buttons and the texts their values, so a new pair here is all
 * that a new question needs.
 */
const answers = {
  'How many days of leave do I have?':
    'You find them under Benova, at the top of the page. Days not taken expire at the end of March.',
  'Where do I report a broken laptop?':
    'Write to helpdesk@example.com, or bring it to the 9th floor between 08:00 and 16:00.',
  'How do I book a meeting room?':
    'Open Meeting Room in this app, choose a building and a time, then tap Make a Booking.',
};

/**
 * Builds the page with its script. Each button carries its answer as its value, so a click needs
 * no request: the question appears at once, the answer 600 ms later. The button is removed in
 * between, so each question can be asked once, but the waiting callback still holds it and can
 * read its value.
 */
const bot = (name: string) => `<header class="et-l">Kivo Chatbot</header>
  <style>
    #talk p { width: fit-content; max-width: 85%; margin: 0 0 8px; padding: 12px 16px; border-radius: 16px; background: #eaf1fb; }
    #talk p.own { margin-left: auto; background: #164396; color: #fff; }
    #questions { display: grid; gap: 8px; margin-top: 20px; }
    #questions button { min-height: 44px; border: 2px solid #164396; background: #fff; color: #164396; }
  </style>
  <div id="talk" aria-live="polite"><p>Hi ${escaped(name)}, I am Kivo. What would you like to know?</p></div>
  <div id="questions">${Object.entries(answers)
    .map(([question, answer]) => `<button value="${escaped(answer)}">${question}</button>`)
    .join('')}</div>
  <script>
    const say = (text, kind) => {
      const line = document.createElement('p');
      line.textContent = text;
      line.className = kind;
      document.getElementById('talk').append(line);
    };
    document.getElementById('questions').onclick = ({ target }) => {
      if (target.tagName !== 'BUTTON') return;
      say(target.textContent, 'own');
      setTimeout(() => say(target.value, ''), 600);
      target.remove();
    };
  </script>`;
