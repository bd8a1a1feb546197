import { showToast } from '../core/page';
import { state } from '../core/state';

/** A post with very many likes brings a few fans. */
export function celebrate(likes: number): void {
  if (likes <= 5_000) return;
  state.fans += Math.floor(likes / 10_000);
  showToast('Viral Post!', 'The timeline is talking about you!');
}
