export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Minutes and seconds, such as "10:00"; nothing for no time at all. */
export const getMinutesSecondsTextFromSeconds = (seconds: number) =>
  seconds ? `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}` : '';

/** Reports the time that is left every second, from the given one down to "00:00:00". Gives what stops it. */
export function countdownFromHMS(time: string, onTick: (left: string) => void) {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  let left = hours * 3600 + minutes * 60 + seconds;
  const timer = setInterval(() => {
    if (left < 0) return clearInterval(timer);
    onTick([Math.floor(left / 3600), Math.floor((left % 3600) / 60), left % 60].map(twoDigits).join(':'));
    left -= 1;
  }, 1000);
  return () => clearInterval(timer);
}
