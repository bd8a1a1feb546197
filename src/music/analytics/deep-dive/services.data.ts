/*
 * Gives each listening service its name, icon and colour for display; the `Record` type makes a
 * missing or unknown service a type error.
 */
import type { ListeningService } from '../../../sim/model/listening';

export const SERVICES: Record<ListeningService, { name: string; icon: string; colour: string }> = {
  spotify: { name: 'Soundify', icon: 'headphones', colour: '#1db954' },
  apple: { name: 'Tunix', icon: 'music', colour: '#fa233b' },
  soundcloud: { name: 'SoundWave', icon: 'cloud', colour: '#ff7a00' },
  pulse: { name: 'Pulse', icon: 'wave-square', colour: '#00f2ea' },
  tidal: { name: 'Tixdal', icon: 'gem', colour: '#38bdf8' },
};
