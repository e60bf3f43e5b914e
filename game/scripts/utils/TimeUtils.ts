const two = (value: number) => String(value).padStart(2, "0");

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Dates by the device's own calendar. */
export class TimeUtils {
	/** Eight digits: year, month, day. */
	static getNowFormatDate(date: Date): string {
		return `${date.getFullYear()}${two(date.getMonth() + 1)}${two(date.getDate())}`;
	}

	static isSameDay(a: Date, b: Date): boolean {
		return TimeUtils.getNowFormatDate(a) === TimeUtils.getNowFormatDate(b);
	}

	/** Milliseconds as hours and minutes; the hours keep their fraction, and up to one hour there are none. */
	static getTimeByHours(milliseconds: number): [hours: number, minutes: number] {
		const minutes = milliseconds / MINUTE;
		return minutes > 60 ? [minutes / 60, minutes % 60] : [0, minutes];
	}

	/** Whole days between two times. */
	static diffDay(a: Date, b: Date): number {
		return Math.floor(Math.abs(a.getTime() - b.getTime()) / DAY);
	}

	/** Unix seconds as "2024-03-05 9:7:2". */
	static timestampToTime(seconds: number): string {
		const date = new Date(seconds * 1000);
		const day = `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
		return `${day} ${date.getHours()}:${date.getMinutes()}:${date.getSeconds()}`;
	}

	/** The Unix seconds of a date that is written as text. */
	static timeTotimestamp(text: string): number {
		return new Date(text).getTime() / 1000;
	}
}
