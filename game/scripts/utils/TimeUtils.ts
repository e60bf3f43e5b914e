const two = (value: number) => String(value).padStart(2, "0");

/** Dates by the device's own calendar. */
export class TimeUtils {
	/** Eight digits: year, month, day. */
	static getNowFormatDate(date: Date): string {
		return `${date.getFullYear()}${two(date.getMonth() + 1)}${two(date.getDate())}`;
	}
}
