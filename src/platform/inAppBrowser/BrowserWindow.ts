import { PageFrame } from '../standIn/PageFrame';

const style = `
  dialog.browser { display: flex; flex-direction: column; width: auto; max-width: none; height: 100%;
    max-height: none; margin: 0 var(--beside-phone, 0); padding: 0; border: 0; background: #fff; color: #1c1b1f; }
  dialog.browser::backdrop { background: none; }
  dialog.browser header { display: flex; align-items: center; height: 56px; padding-right: 16px;
    border-bottom: 1px solid #dcd9e0; font: 14px/20px system-ui, sans-serif; }
  dialog.browser button { width: 56px; height: 56px; border: 0; background: none; color: inherit;
    font-size: 20px; cursor: pointer; }
  dialog.browser div.page { flex: 1; min-width: 0; }
  dialog.browser b, dialog.browser small { display: block; overflow: hidden; text-overflow: ellipsis;
    white-space: nowrap; }
  dialog.browser b { font-size: 16px; font-weight: 500; }
  dialog.browser small { font-size: 13px; color: #5c5962; }
`;

const markup = `
  <style>${style}</style>
  <header><button aria-label="Fermer le navigateur">✕</button><div class="page"><b></b><small></small></div></header>
`;

interface BrowserEvents {
  /** Whether the browser has done its work at this address. */
  isLast(url: string): boolean;
  onForeign(url: string): void;
  /** The last address, or null when the person closed the browser. */
  onEnd(last: string | null): void;
}

/** The browser that a phone lays over the application. */
export class BrowserWindow {
  private readonly dialog = document.createElement('dialog');
  private readonly frame: PageFrame;

  constructor({ isLast, onForeign, onEnd }: BrowserEvents) {
    const goesOn = (url: string) => {
      if (isLast(url)) onEnd(url);
      return !isLast(url);
    };
    this.frame = new PageFrame({
      mayGo: goesOn,
      onPage: (_page, url) => goesOn(url),
      onLoad: (page, url) => this.name(page.document.title, url),
      onForeign: (url) => goesOn(url) && onForeign(url),
    });
    this.dialog.className = 'browser';
    this.dialog.innerHTML = markup;
    this.dialog.append(this.frame.element);
    this.dialog.querySelector('button')!.onclick = () => this.dialog.close();
    this.dialog.onclose = () => onEnd(null);
  }

  open(url: string): void {
    document.body.append(this.dialog);
    this.dialog.showModal();
    this.name('', url);
    this.frame.open({ url });
  }

  remove(): void {
    this.dialog.remove();
  }

  private name(title: string, url: string) {
    const { host } = new URL(url);
    this.dialog.querySelector('b')!.textContent = title || host;
    this.dialog.querySelector('small')!.textContent = title ? host : '';
  }
}
