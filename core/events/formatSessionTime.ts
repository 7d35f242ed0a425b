/** "2m i 5s"; there are no hours. */
export function formatSessionTime(seconds: number) {
  if (Number.isNaN(seconds)) return String(seconds);
  const whole = Math.max(0, Math.floor(seconds));
  const minutes = Math.floor(whole / 60);
  const parts = [minutes && `${minutes}m`, whole % 60 && `${whole % 60}s`];
  return parts.filter(Boolean).join(' i ') || '0s';
}
