import type { ListeningService } from '../../../sim/model/listening';

/** The services as named in songs and albums, with their colours. */
export const LISTENING_SERVICES: Record<ListeningService, { name: string; icon: string; colour: string }> = {
  spotify: { name: 'Soundify', icon: 'headphones', colour: '#1ed760' },
  apple: { name: 'Tunix', icon: 'music', colour: '#f43f5e' },
  soundcloud: { name: 'Soundwave', icon: 'cloud', colour: '#ff7a18' },
  pulse: { name: 'Pulse', icon: 'wave-square', colour: '#22d3ee' },
  tidal: { name: 'Tixdal', icon: 'gem', colour: '#a78bfa' },
};
