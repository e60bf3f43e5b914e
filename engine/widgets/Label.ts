import { breakLines, evenLines, type TextLine, textWidth, torn } from "./text";
import { widget } from "./widget";

/** A piece of text as it is drawn: its left end and the middle of its line, in the node's space. */
export interface TextPiece {
	readonly text: string;
	readonly x: number;
	readonly y: number;
	readonly width: number;
	/** A colour of its own; none takes the node's. */
	readonly color?: number;
}

/** What a pen writes of a text: how much wider than usual its letters are. */
export interface Lettered extends TextPiece {
	readonly stretch: number;
}

/** A text with the colours of its parts. */
export interface Coloured {
	readonly text: string;
	/** Where another colour begins, in order; none means the node's. */
	readonly colors: readonly { readonly at: number; readonly color?: number }[];
}

/** A text as it stands in a rectangle of that size. */
interface Typeset {
	readonly size: number;
	readonly lines: readonly TextLine[];
	readonly pieces: readonly TextPiece[];
	readonly width: number;
	readonly height: number;
}

/** A text in its node's rectangle, in the node's colour. */
export class Label extends widget({
	/** Height of the letters. */
	size: 40,
	align: "center" as "left" | "center" | "right",
	verticalAlign: "center" as "top" | "center" | "bottom",
	/** Breaks lines at the node's width. */
	wrap: false,
	/** Makes the node as large as the text: its height alone when the text wraps. */
	grow: false,
	/** Makes the text smaller until it fits into the node. */
	shrink: false,
	/** A rim round the letters. */
	outline: null as { readonly color: number; readonly width: number } | null,
	/** From line to line, in letters' sizes. */
	lineHeight: 1.25,
}) {
	static override readonly settings: readonly string[] = ["text", ...super.settings];

	#text = "";
	#set: Typeset | null = null;

	/** What is shown; a number becomes its text. */
	get text(): string {
		return this.#text;
	}
	set text(value: string | number) {
		const text = String(value ?? "");
		if (text === this.#text) return;
		this.#text = text;
		this.settingChanged("text");
	}

	/** The size that the letters have after shrinking. */
	get shownSize(): number {
		return this.typeset().size;
	}

	/** The lines as they are drawn, from the top. */
	lines(): readonly TextPiece[] {
		return this.typeset().pieces;
	}

	/** The pieces as a pen writes them, without blanks: a long dash is one stroke, and not two that read as "一一". */
	strokes(): readonly Lettered[] {
		return this.lines()
			.flatMap((piece) => withLongDashes(piece, this.shownSize))
			.filter(({ text }) => text.trim() !== "");
	}

	/** How badly its lines are torn: 1 for each that ends within a phrase, 3 for each that ends within a word. */
	get torn(): number {
		return torn(this.read().text, this.typeset().lines);
	}

	protected override settingChanged(_key: string): void {
		this.#set = null;
		if (this.grow && this.node) this.fitNode();
		this.redraw();
	}

	/** The text without markup, and its colours. */
	protected read(): Coloured {
		return { text: this.#text, colors: [] };
	}

	private fitNode(): void {
		const { node, size } = this;
		const lines = breakLines(this.read().text, this.room(size));
		const width = this.wrap ? node.width : Math.max(...lines.map((line) => line.width)) * size;
		node.setSize(width, lines.length * size * this.lineHeight);
	}

	private room(size: number): number {
		return this.wrap && this.node.width > 0 ? this.node.width / size : Number.POSITIVE_INFINITY;
	}

	private typeset(): Typeset {
		const { node } = this;
		if (this.#set && this.#set.width === node.width && this.#set.height === node.height) return this.#set;
		const content = this.read();
		let size = this.size;
		let lines = breakLines(content.text, this.room(size));
		while (this.shrink && size > 1 && !this.fits(lines, size)) {
			size = Math.max(1, size * 0.96);
			lines = breakLines(content.text, this.room(size));
		}
		if (this.wrap && this.align === "center") lines = evenLines(content.text, this.room(size));
		const pieces = lines.flatMap((line, i) => this.place(content, line, i, lines.length, size));
		this.#set = { size, lines, pieces, width: node.width, height: node.height };
		return this.#set;
	}

	private fits(lines: readonly TextLine[], size: number): boolean {
		const { width, height } = this.node;
		const tall = size * (1 + (lines.length - 1) * this.lineHeight);
		return (
			(height <= 0 || tall <= height) && (width <= 0 || lines.every((line) => line.width * size <= width))
		);
	}

	private place(content: Coloured, line: TextLine, index: number, count: number, size: number): TextPiece[] {
		const { node, align, verticalAlign } = this;
		const step = size * this.lineHeight;
		const across = { left: 0, center: 0.5, right: 1 }[align];
		const up = { top: 1, center: 0.5, bottom: 0 }[verticalAlign];
		const top = (up - node.anchorY) * node.height + (1 - up) * count * step;
		const y = top - (index + 0.5) * step;
		let x = (across - node.anchorX) * node.width - across * line.width * size;
		const pieces: TextPiece[] = [];
		for (const part of split(content, line)) {
			const width = textWidth(part.text) * size;
			pieces.push({ ...part, x, y, width });
			x += width;
		}
		return pieces;
	}
}

/** Cuts a piece where a long dash begins and ends. */
function withLongDashes(piece: TextPiece, size: number): Lettered[] {
	let end = piece.x;
	return piece.text.split(/(—{2,})/).map((text) => {
		const [x, width] = [end, textWidth(text) * size];
		end += width;
		const isDash = text.startsWith("——");
		return { ...piece, x, width, text: isDash ? "—" : text, stretch: isDash ? text.length : 1 };
	});
}

/** Cuts a line where its colour changes. */
function split({ text, colors }: Coloured, { start, end }: TextLine): { text: string; color?: number }[] {
	const parts: { text: string; color?: number }[] = [];
	let color = colors.findLast((change) => change.at <= start)?.color;
	let from = start;
	for (const change of colors) {
		if (change.at <= start || change.at >= end) continue;
		parts.push({ text: text.slice(from, change.at), color });
		from = change.at;
		color = change.color;
	}
	parts.push({ text: text.slice(from, end), color });
	return parts;
}
