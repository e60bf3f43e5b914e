import { type Coloured, Label } from "./Label";

const TAG = /<color=#([0-9a-f]{6})>|<\/c(?:olor)?>/gi;

/** A label whose text colours its parts: `<color=#ff5a00>3</color> left`; `</c>` closes a colour, too. */
export class RichText extends Label {
	protected override read(): Coloured {
		let text = "";
		let read = 0;
		const open: (number | undefined)[] = [];
		const colors: { at: number; color?: number }[] = [];
		for (const tag of this.text.matchAll(TAG)) {
			text += this.text.slice(read, tag.index);
			read = tag.index + tag[0].length;
			if (tag[1]) open.push(Number.parseInt(tag[1], 16));
			else open.pop();
			colors.push({ at: text.length, color: open.at(-1) });
		}
		return { text: text + this.text.slice(read), colors };
	}
}
