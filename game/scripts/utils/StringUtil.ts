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
}
