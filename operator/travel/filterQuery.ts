/** What the advanced filter writes: "云南&aim=北京&st=2027-01-12&et=&sp=1000&ep=5000&days=7", or "q=北京|云南". */
export function readQuery(text: string) {
  const [first = '', ...pairs] = text.split('&');
  const fields = Object.fromEntries(pairs.map((pair) => pair.split('=', 2) as [string, string]));
  const [city = '', keyword = ''] = first.startsWith('q=') ? first.slice(2).split('|') : [fields.aim, first];
  // "5k+" becomes 5000. A missing, unreadable or zero value takes the fallback, so ep=0 means no
  // upper price limit, just as a missing ep does.
  const number = (value = '', fallback = 0) => (value.endsWith('k+') ? parseInt(value, 10) * 1000 : Number(value) || fallback);
  return {
    keyword,
    city,
    from: fields.st ?? '',
    to: fields.et ?? '',
    lowest: number(fields.sp),
    highest: number(fields.ep, Infinity),
    days: number(fields.days),
  };
}
