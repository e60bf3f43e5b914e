const two = (value: number) => `${value}`.padStart(2, "0");

/** How wide a text is: characters beyond the last narrow one count twice. */
function widthOf(text: string, lastNarrow: number): number {
	return [...text].reduce((width, letter) => width + ((letter.codePointAt(0) ?? 0) > lastNarrow ? 2 : 1), 0);
}
const ASCII = 0x80;
const LATIN = 0xff;

/** A large number in a short form, with the word for its size. */
function shortened(value: number, digits: number, step: number, sizes: readonly string[]): string {
	if (value < step) return `${value}`;
	let size = 0;
	let rest = value;
	for (; rest >= step && size < sizes.length - 1; size++) rest /= step;
	return rest.toFixed(digits) + sizes[size];
}

const split = (text: string, mark: string) => (text ? text.split(mark) : []);

export class StringUtil {
	/** Compares version texts such as "2.32.1": below 0 when a is the earlier one. */
	static compareVersion(a: string, b: string): number {
		const [left, right] = [a.split("."), b.split(".")];
		for (let i = 0; i < Math.max(left.length, right.length); i++) {
			const difference = Number(left[i] ?? 0) - Number(right[i] ?? 0);
			if (difference) return difference;
		}
		return 0;
	}

	/** A random name of 32 hexadecimal digits in five groups. */
	static guid(): string {
		const digit = () => Math.floor(Math.random() * 16).toString(16);
		return "00000000-0000-0000-0000-000000000000".replace(/0/g, digit);
	}

	/** A number with its digits in groups, as the device writes it. */
	static numberTotPermil(value: number): string {
		return value.toLocaleString();
	}

	/** 1500: "1.50K". */
	static numberToThousand(value: number, digits = 2): string {
		return shortened(value, digits, 1000, ["", "K", "M", "G"]);
	}

	/** 123456: "12.35万". */
	static numberToTenThousand(value: number, digits = 2): string {
		return shortened(value, digits, 10_000, ["", "万", "亿", "万亿"]);
	}

	/** Fills a date into a pattern such as "yyyy-MM-dd hh:mm:ss"; "q" is the quarter, "S" the milliseconds. */
	static format(date: Date, pattern: string): string {
		const month = date.getMonth() + 1;
		const fields: readonly [letter: string, value: number][] = [
			["M", month],
			["d", date.getDate()],
			["h", date.getHours()],
			["m", date.getMinutes()],
			["s", date.getSeconds()],
			["q", Math.ceil(month / 3)],
			["S", date.getMilliseconds()],
		];
		return fields.reduce(
			(text, [letter, value]) =>
				text.replace(new RegExp(`${letter}+`), (run) => (run.length > 1 ? two(value) : `${value}`)),
			pattern.replace(/y+/, (run) => `${date.getFullYear()}`.slice(-run.length)),
		);
	}

	/** The parts of a text between commas; the three others take "|", ":" and ";". */
	static stringToArray1(text: string): string[] {
		return split(text, ",");
	}
	static stringToArray2(text: string): string[] {
		return split(text, "|");
	}
	static stringToArray3(text: string): string[] {
		return split(text, ":");
	}
	static stringToArray4(text: string): string[] {
		return split(text, ";");
	}

	/** Cuts a text that is wider than so many narrow letters; a wide last one may stand out by half. */
	static sub(text: string, width: number, ellipsis = false): string {
		if (widthOf(text, LATIN) <= width) return text;
		const letters = [...text];
		for (let length = Math.floor(width / 2); length < letters.length; length++) {
			const start = letters.slice(0, length).join("");
			if (widthOf(start, LATIN) >= width) return ellipsis ? `${start}...` : start;
		}
		return text;
	}

	/** How many narrow letters a text is wide. */
	static stringLen(text: string): number {
		return widthOf(text, ASCII);
	}

	/** A text up to the letter with which it is so wide, and "..."; a narrower one whole. */
	static setString(text: string, width: number): string {
		let start = "";
		for (const letter of text) {
			start += letter;
			if (widthOf(start, ASCII) >= width) return `${start}...`;
		}
		return text;
	}

	/** Reads "{1,2},{3,4}" as lists of whole numbers. */
	static parseStringArray(text: string): number[][] {
		const lists = text.slice(1, -1).split("},{");
		return lists.map((list) => list.split(",").map((part) => Number.parseInt(part, 10)));
	}

	/** The share that a text such as "45%" names. It knows no decimals: all its digits are one number. */
	static percentToNumber(text: string): number {
		if (!text.includes("%")) {
			console.error("不存在百分号 默认返回1");
			return 1;
		}
		const digits = text.replace(/\D/g, "");
		return digits ? Number(digits) / 100 : 1;
	}
}
