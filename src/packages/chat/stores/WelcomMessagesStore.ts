/*
 * Loads the channel's preferences and derives from them the items that open the chat.
 * getChannelPreferences writes welcomData, and the computed getters follow from it in steps: the
 * raw welcome, its attachments, then the chat items. The parent store supplies the request's
 * context and passes on the tag that reports the opening.
 */
import pick from 'lodash/pick';
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx';

import { ActionClic, TagCoType } from '@/core/tags/enums';
import { hostPage } from '@/platform/hostPage';

import {
  attachmentStruct,
  getDateToDisplay,
  getMessageFromAttachment,
  matches,
  MessageType,
  today,
} from '../model';
import type { Attachment, ChatItem } from '../model';
import { fetchPreferences } from './chatService';
import type { ChannelPreferences } from './chatService';
import type { RootStore } from './RootStore';

const defaultCharLimit = 150;
const previewFields = ['journeyReferenceName', 'userId', 'environmentSlug', 'previewData'];

function readWelcome(welcomeMessage: string): Attachment[] {
  try {
    const parsed: unknown = JSON.parse(welcomeMessage);
    // JSON that parses but does not match the structure gives no welcome, while a text that is not
    // JSON, such as Bonjour, becomes a single text attachment.
    return matches(parsed, attachmentStruct) ? parsed : [];
  } catch {
    return [{ content: welcomeMessage, type: MessageType.TEXT }];
  }
}

/** The channel's preferences, and the welcome that they hold. */
export class WelcomMessagesStore {
  welcomData: ChannelPreferences | null = null;
  hasPreferencesFailed = false;
  private isFirstCallPreference = true;

  constructor(readonly parentStore: RootStore) {
    makeObservable(this, {
      welcomData: observableRef,
      hasPreferencesFailed: observable,
      welcomeMessage: computed,
      welcomAttachment: computed,
      welcomChatItems: computed,
    });
  }

  get charLimit(): number {
    // A limit of 0 also falls back to 150, because || passes over every falsy value.
    return this.welcomData?.results.characterLimit || defaultCharLimit;
  }

  /** Computed, so that the same welcome, received again, keeps its items. */
  get welcomeMessage(): string {
    return this.welcomData?.results.welcomeMessage ?? '';
  }

  get welcomAttachment(): Attachment[] {
    return this.welcomeMessage ? readWelcome(this.welcomeMessage) : [];
  }

  get welcomChatItems(): ChatItem[] {
    // The date stands above the first item alone; the others get an empty one.
    return this.welcomAttachment.map((attachment, index) => ({
      dateToDisplay: index === 0 ? getDateToDisplay(undefined, today()) : '',
      message: getMessageFromAttachment(attachment, true, '', true),
    }));
  }

  async getChannelPreferences(): Promise<void> {
    if (this.isRoojoomPreview()) return;
    // A failure becomes null, so preferences loaded earlier stay in place, and
    // hasPreferencesFailed turns true only while there are none at all.
    const preferences = await fetchPreferences(this.parentStore).catch(() => null);
    runInAction(() => {
      this.welcomData = preferences ?? this.welcomData;
      this.hasPreferencesFailed = !this.welcomData;
    });
    // The flag falls after a success only, so a failed first call leaves the tag to a later one.
    if (preferences && this.isFirstCallPreference) {
      this.isFirstCallPreference = false;
      this.sendClickTag(ActionClic.AFFICHAGE, 'Ouverture_fenetre');
    }
  }

  /** On the operator's web site, a page can be opened to preview a journey of the assistant. */
  isRoojoomPreview(): boolean {
    // One absent or empty field is enough to make this an ordinary chat.
    return !this.parentStore.isMobile && previewFields.every((field) => this.previewQuery[field]);
  }

  protected get previewQuery(): Record<string, string> {
    return pick(hostPage.query(), previewFields);
  }

  protected sendClickTag(actionclic: ActionClic, nomclic: string): void {
    this.parentStore.sendTags(TagCoType.CLIC, { actionclic, categorieclic: 'Fenetre_tchat', nomclic });
  }
}
