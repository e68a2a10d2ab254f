import { Card } from '../../../components/cards/Card';
import { ServerHtml } from '../../../components/html/ServerHtml';

/** A titled piece of text as the supplier wrote it. */
export function HtmlCard({ title, html }: { title?: string; html: string }) {
  return html ? (
    <Card title={title}>
      <ServerHtml html={html} />
    </Card>
  ) : null;
}
