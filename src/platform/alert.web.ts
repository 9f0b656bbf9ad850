import type * as Phone from './alert';
import { record } from './recorder';

const STYLES = {
  dialog: `margin:auto;width:min(320px,calc(100vw - 48px));box-sizing:border-box;padding:24px 24px 12px;
    border:0;border-radius:24px;outline:0;background:#2b2d31;color:#fff;font:15px/1.45 system-ui,sans-serif;
    box-shadow:0 0 0 100vmax rgba(0,0,0,.55)`,
  title: 'margin:0 0 12px;font-size:20px;font-weight:600',
  message: 'margin:0 0 16px;color:#d5d7db',
  row: 'display:flex;flex-wrap:wrap;justify-content:flex-end;margin-right:-12px',
  button:
    'padding:12px;border:0;background:none;color:#a8c7fa;font:inherit;font-weight:600;cursor:pointer',
};

/** Without a page (plain Node) a test answers through the recorded call's second argument. */
export const askInAlert: typeof Phone.askInAlert = (question) =>
  new Promise((resolve) => {
    record('alert', 'ask', question, resolve);
    if (typeof document === 'undefined') return;

    const dialog = element('dialog', STYLES.dialog);
    const row = element('div', STYLES.row);
    for (const { text, answer } of question.buttons) {
      const button = row.appendChild(element('button', STYLES.button, text));
      button.onclick = () => {
        dialog.remove();
        resolve(answer);
      };
    }
    dialog.role = 'alertdialog';
    dialog.ariaLabel = question.title;
    // Escape must not close the question unanswered.
    dialog.onclose = () => dialog.showModal();
    dialog.append(
      element('h2', STYLES.title, question.title),
      element('p', STYLES.message, question.message),
      row,
    );
    document.body.append(dialog);
    dialog.showModal();
    dialog.focus();
  });

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.textContent = text;
  return node;
}
