/*
 * Builds the page of a chat room: fixed markup and a script that does the work in the browser. The
 * script takes room, nickname and background from the query and keeps either the coupon button or
 * the sign-in hint. It draws the stored coupons, and only then reports that it has loaded. A
 * coupon sent by the app is drawn at once and posted afterwards, while the repeat button hands a
 * barcode back to the app. The script uses say without defining it, so the function has to come
 * from page.
 */
import { page } from './page';

/**
 * Goes into the page together with the markup, in front of it. The id coupons is used in the
 * style, the markup and the script, so renaming it in one place breaks the others.
 */
const STYLE = `<style>
  main { gap: 12px; padding: 12px }
  a { color: #FFD400 }
  button { justify-self: start; padding: 8px 16px; border: 0; border-radius: 4px;
    background: #FFD400; color: #011420; font: 600 13px/1.4 Inter, Roboto, sans-serif }
  section { background: #143245 }
  #coupons { display: grid; gap: 12px }
</style>`;

// What others have written is put into the page as text, never as HTML.
const SCRIPT = `
const query = new URLSearchParams(location.search);
const roomId = query.get('roomId');
document.body.style.background = query.get('bg');
document.querySelector(query.has('readonly') ? '#pick' : '#hint').remove();
document.querySelector('#pick')?.addEventListener('click', () => say({ body: { action: 'showList' } }));

function add(parent, tag, text = '') {
  const element = parent.appendChild(document.createElement(tag));
  element.textContent = text;
  return element;
}

function draw({ author, coupons }) {
  for (const { barcode, totalFactor, positions } of coupons) {
    const card = add(document.querySelector('#coupons'), 'section');
    add(card, 'h1', author);
    for (const { eventTitle, outcomeTitle } of positions)
      add(card, 'p', [eventTitle, outcomeTitle].filter(Boolean).join(': '));
    add(card, 'b', 'Kurs ' + totalFactor);
    add(card, 'button', 'Powtórz').onclick = () =>
      say({ type: 'betRepeat', body: { data: { barcode } } });
  }
}

addEventListener('message', async ({ data }) => {
  if (data?.type !== 'betRepeat' || data.body?.action !== 'sendToChat') return;
  const posting = { roomId, author: query.get('nickname'), coupons: data.body.data };
  draw(posting);
  const headers = { 'Content-Type': 'application/json' };
  await fetch('/pages/chat/coupons', { method: 'POST', headers, body: JSON.stringify(posting) });
});

fetch('/pages/chat/coupons/' + encodeURIComponent(roomId))
  .then((answer) => answer.json())
  .then((postings) => postings.forEach(draw))
  .then(() => say({ type: 'app', body: { action: 'loaded' } }));`;

/** A room of the social chat. It learns from its address which one it is, and for whom. */
export const chatPage = (outsideOrigin: string) =>
  page(
    'pl',
    'Czat',
    `${STYLE}
    <section>
      <h1>Moderator</h1>
      <p>Witaj na czacie! Terminarz znajdziesz
        <a href="${outsideOrigin}/pages/stats/pl/pilka_nozna">w tabelach</a>.</p>
    </section>
    <div id="coupons"></div>
    <button id="pick">Wybierz kupon</button>
    <p id="hint">Zaloguj się, aby pisać na czacie.</p>`,
    SCRIPT,
  );
