/** What each kind of mail carries besides its text. */
export interface MailData {
  feature_request: CollabOffer;
  event_invite: { eventId: string };
  /** The yearly Wrap that comes with the mail. Mails of older careers hold its figures themselves, or only the year. */
  wrapped: { year: number; wrapId?: number; [figure: string]: unknown };
  monthly_pay: MonthlyStatement;
  tax: TaxNotice;
  management: NoData;
  legal: NoData;
  award: NoData;
  label_event: NoData;
  warning: NoData;
  /** The festival that writes. Missing in older careers. */
  festival: { fid: string };
  reply: NoData;
  info: NoData;
  /** Only in older careers. It is never shown. */
  commission: NoData;
}

type NoData = Record<never, never>;

export type MailKind = keyof MailData;

/** Another artist offers the player money for a verse. */
export interface CollabOffer {
  /** Whole dollars. */
  offer: number;
  /** How big the artist is. If it is missing, this is guessed from the price. */
  artistBuzz?: number;
  artistPic?: string | null;
}

/** A summary of a month's income in whole dollars. The money itself was paid week by week. */
export interface MonthlyStatement {
  gross: number;
  cut: number;
  net: number;
  isSummaryOnly: true;
  breakdown: Record<StreamingSource | SocialSource | 'streamingTotal' | 'socialTotal', number>;
}

/** The audio on VidTube is not listed separately; the total of the streaming services includes it. */
export type StreamingSource = 'soundify' | 'itunix' | 'youtubeAudio' | 'tidal' | 'sc' | 'pulse';
export type SocialSource = 'vidtube' | 'cliptok' | 'chirp' | 'insta';

export interface TaxNotice {
  /** The cash on which the tax was worked out, and the tax itself. */
  assessed: number;
  tax: number;
  /** The tax rate, as a share of 1. */
  pct: number;
  tier: string;
}

interface Letter<Kind extends MailKind> {
  /** A text on some mails of older careers. */
  id: number | string;
  sender: string;
  subject: string;
  /** Plain text, with an empty line between paragraphs. */
  body: string;
  type: Kind;
  /** The game date as text. */
  time: string;
  read: boolean;
  /** The player has answered this mail. */
  actionTaken?: boolean;
  /** Mails of older careers may lack some fields. */
  data?: Partial<MailData[Kind]>;
}

/** One message to the player. Its `type` says what `data` holds. */
export type Email<Kind extends MailKind = MailKind> = { [K in Kind]: Letter<K> }[Kind];
