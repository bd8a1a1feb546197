/*
 * Asks for confirmation before the rest of a running tour is cancelled. The losses named in the
 * question are plain text, so keep them in step with cancelRemainingTour.
 */
import { state } from '../../../core/state';
import { confirmSheet } from '../../../shell/overlays/question';
import { cancelRemainingTour } from '../end-tour';

export function askToCancelTour(): void {
  if (!state.tour.active) return;
  confirmSheet(
    'All upcoming dates will be cancelled. Recorded ticket receipts are refunded by the promoter. Your completed-show earnings stay intact; prepaid guarantees, crew, travel and venue costs are not returned. −5 buzz and live reputation.',
    cancelRemainingTour,
    { title: 'Cancel the remaining tour?', yesLabel: 'Confirm tour cancellation', noLabel: 'Keep the tour' },
  );
}
