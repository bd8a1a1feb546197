import type { MailKind } from '../../core/record/mail';

interface Look {
  label: string;
  icon: string;
  tint?: string;
  /** Shown instead of the icon. */
  logo?: string;
}

const MESSAGE: Look = { label: 'Message', icon: 'envelope' };

const LOOKS: { [Kind in MailKind]?: Look } = {
  feature_request: { label: 'Collab', icon: 'handshake', tint: '#7c3aed' },
  event_invite: { label: 'Event', icon: 'ticket', tint: '#c2410c' },
  wrapped: { label: 'Wrapped', icon: 'compact-disc', logo: 'assets/apps/soundify.png' },
  monthly_pay: { label: 'Payout', icon: 'dollar-sign', tint: '#15803d' },
};

/** The icon and colour of each kind of mail. */
export const lookOf = (kind: MailKind): Look => LOOKS[kind] ?? MESSAGE;
