interface SystemDialog {
  title: string;
  text?: string;
  /** What can be pressed. */
  buttons: string[];
  /** Closes the dialog as if nothing had been pressed. */
  closesAfter?: number;
}

const style = `
  dialog.system { box-sizing: border-box; width: min(100% - 32px, 358px); margin: auto auto 24px; padding: 24px;
    border: 0; border-radius: 28px; background: #f3f1f6; color: #1c1b1f; font: 16px/1.5 system-ui, sans-serif; }
  dialog.system::backdrop { inset: 0 var(--beside-phone, 0); background: rgb(0 0 0 / 40%); }
  dialog.system h2 { margin: 0 0 8px; font-size: 20px; font-weight: 500; white-space: pre-line; }
  dialog.system p { margin: 0; color: #49454f; white-space: pre-line; overflow-wrap: anywhere; }
  dialog.system footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 20px; }
  dialog.system button { min-height: 48px; padding: 0 16px; border: 0; border-radius: 24px; background: none;
    color: #25465f; font: 500 16px system-ui, sans-serif; cursor: pointer; }
  dialog.system button:hover, dialog.system button:focus-visible { background: rgb(37 70 95 / 10%); }
`;

function add<Tag extends keyof HTMLElementTagNameMap>(parent: HTMLElement, tag: Tag, text = '') {
  const element = document.createElement(tag);
  element.textContent = text;
  return parent.appendChild(element);
}

/**
 * Asks the person something in the system's name, above the application. Resolves with the pressed button,
 * or null when the dialog closed without one. Without a page, as in tests, nobody sees it: null at once.
 */
export function showSystemDialog({
  title,
  text,
  buttons,
  closesAfter,
}: SystemDialog): Promise<string | null> {
  if (!globalThis.document) return Promise.resolve(null);
  const dialog = add(document.body, 'dialog');
  dialog.className = 'system';
  dialog.setAttribute('aria-label', title.trim());
  add(dialog, 'style', style);
  add(dialog, 'h2', title);
  if (text) add(dialog, 'p', text);
  const footer = add(dialog, 'footer');
  return new Promise((resolve) => {
    for (const label of buttons) add(footer, 'button', label).onclick = () => dialog.close(label);
    const timer = closesAfter === undefined ? undefined : setTimeout(() => dialog.close(), closesAfter);
    dialog.onclose = () => {
      clearTimeout(timer);
      dialog.remove();
      resolve(dialog.returnValue || null);
    };
    dialog.showModal();
  });
}
