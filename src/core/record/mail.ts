/** What each kind of mail carries beside its words. Only offers, invitations and the yearly wrap ask for an answer. */
export interface MailData {
  feature_request: CollabOffer;
  event_invite: { eventId: string };
  /** Everything that the yearly wrap shows. */
  wrapped: { year: number; [figure: string]: unknown };
  monthly_pay: MonthlyStatement;
  tax: TaxNotice;
  management: NoData;
  legal: NoData;
  award: NoData;
  label_event: NoData;
  warning: NoData;
  festival: NoData;
  reply: NoData;
  info: NoData;
  /** Of old careers only; never shown. */
  commission: NoData;
}

type NoData = Record<never, never>;

export type MailKind = keyof MailData;

/** An artist pays the player for a verse. */
export interface CollabOffer {
  /** Whole dollars. */
  offer: number;
  /** How big the artist is; where it is missing, the price tells. */
  artistBuzz?: number;
  artistPic?: string | null;
}

/** A month's income in whole dollars. The money itself came week by week. */
export interface MonthlyStatement {
  gross: number;
  cut: number;
  net: number;
  isSummaryOnly: true;
  breakdown: Record<StreamingSource | SocialSource | 'streamingTotal' | 'socialTotal', number>;
}

/** VidTube's audio counts in the total of the streaming platforms and is not listed. */
export type StreamingSource = 'soundify' | 'itunix' | 'youtubeAudio' | 'tidal' | 'sc' | 'pulse';
export type SocialSource = 'vidtube' | 'cliptok' | 'chirp' | 'insta';

export interface TaxNotice {
  /** The cash that was assessed, and what was taken of it. */
  assessed: number;
  tax: number;
  /** The rate as a fraction. */
  pct: number;
  tier: string;
}

interface Letter<Kind extends MailKind> {
  /** Text on some mails of older careers. */
  id: number | string;
  sender: string;
  subject: string;
  /** Plain text; an empty line parts paragraphs. */
  body: string;
  type: Kind;
  /** The game date as text. */
  time: string;
  read: boolean;
  /** It was answered. */
  actionTaken?: boolean;
  /** Older careers may lack some of it. */
  data?: Partial<MailData[Kind]>;
}

/** One message to the player. Its `type` says what `data` holds. */
export type Email<Kind extends MailKind = MailKind> = { [K in Kind]: Letter<K> }[Kind];
