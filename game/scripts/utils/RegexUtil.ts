export class RegexUtil {
	/** Whether a text has a character that is wider than a Latin one. */
	static isDoubleWord(text: string): boolean {
		return /[^\0-\xff]/.test(text);
	}

	/** Whether a text has nothing but Chinese characters; an empty one has nothing else. */
	static isAllChinese(text: string): boolean {
		return /^[一-龥]*$/.test(text);
	}
}
