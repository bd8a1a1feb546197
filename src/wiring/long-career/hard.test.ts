/*
 * Runs the shared ten-year test on hard in its own file.
 */
import { tenYears } from '../../../testing/ten-years';

tenYears('hard');
