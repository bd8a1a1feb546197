import { showToast } from '../../core/page';
import { copyText, type Shared, shareText } from '../../platform/share';
import { type AlbumReport, reportText } from './report';

export async function shareReport(report: AlbumReport): Promise<void> {
  tell(await shareText(reportText(report), report.title), '📋 Copied!', 'Paste anywhere');
}

export async function copyReport(report: AlbumReport): Promise<void> {
  tell(await copyText(reportText(report)), '📋 Ready for your chat!', 'Formatted stats copied');
}

function tell(outcome: Shared, title: string, message: string): void {
  if (outcome === 'copied') showToast(title, message);
  if (outcome === 'not copied') {
    showToast('Not Copied', 'Your device could not copy the report.', 'error');
  }
  if (outcome === 'impossible') {
    showToast('Not Copied', 'This device has no clipboard for the report.', 'error');
  }
}
