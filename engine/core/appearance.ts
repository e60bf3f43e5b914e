import { CHANGE } from "./changes";
import { multiplied } from "./colors";
import type { Point } from "./geometry";

/**
 * Where a node stands, how large it is, and how it looks. Writing what is there already changes nothing: where nothing has
 * changed, nothing is drawn.
 */
export abstract class Appearance {
	#x = 0;
	#y = 0;
	#width = 0;
	#height = 0;
	#anchorX = 0.5;
	#anchorY = 0.5;
	#scaleX = 1;
	#scaleY = 1;
	#angle = 0;
	#opacity = 255;
	#color = 0xffffff;
	#shownColor = 0xffffff;
	#shownScale = 1;
	#shownOpacity = 1;

	constructor(width: number, height: number) {
		this.#width = width;
		this.#height = height;
	}

	/** Tells the painter what has changed: bits of `CHANGE`. */
	abstract changed(what: number): void;
	/** Calls the listeners of an event. */
	abstract emit(type: string, ...values: unknown[]): void;

	/** Place in the parent's space, measured from the parent's anchor, y upwards. */
	get x(): number {
		return this.#x;
	}
	set x(value: number) {
		if (value === this.#x) return;
		this.#x = value;
		this.changed(CHANGE.place);
	}
	get y(): number {
		return this.#y;
	}
	set y(value: number) {
		if (value === this.#y) return;
		this.#y = value;
		this.changed(CHANGE.place);
	}
	/** The place as a point of its own; writing it copies the values. */
	get position(): Point {
		return { x: this.#x, y: this.#y };
	}
	set position(value: Point) {
		this.setPosition(value.x, value.y);
	}
	/** Puts the node at a place in its parent's space. */
	setPosition(x: number, y: number): void {
		if (x === this.#x && y === this.#y) return;
		this.#x = x;
		this.#y = y;
		this.changed(CHANGE.place);
	}
	/** Size of the node's own rectangle, before its scale. */
	get width(): number {
		return this.#width;
	}
	set width(value: number) {
		this.setSize(value, this.#height);
	}
	get height(): number {
		return this.#height;
	}
	set height(value: number) {
		this.setSize(this.#width, value);
	}
	/** Sets both sides at once; listeners of "size" hear it when something has changed. */
	setSize(width: number, height: number): void {
		if (width === this.#width && height === this.#height) return;
		this.#width = width;
		this.#height = height;
		this.changed(CHANGE.content);
		this.emit("size");
	}
	/** Where the node's own origin lies in its rectangle: 0 left or bottom, 1 right or top. */
	get anchorX(): number {
		return this.#anchorX;
	}
	set anchorX(value: number) {
		if (value === this.#anchorX) return;
		this.#anchorX = value;
		this.changed(CHANGE.content);
	}
	get anchorY(): number {
		return this.#anchorY;
	}
	set anchorY(value: number) {
		if (value === this.#anchorY) return;
		this.#anchorY = value;
		this.changed(CHANGE.content);
	}
	/** Size along each axis, by a factor; a negative one mirrors. */
	get scaleX(): number {
		return this.#scaleX;
	}
	set scaleX(value: number) {
		if (value === this.#scaleX) return;
		this.#scaleX = value;
		this.changed(CHANGE.scale);
	}
	get scaleY(): number {
		return this.#scaleY;
	}
	set scaleY(value: number) {
		if (value === this.#scaleY) return;
		this.#scaleY = value;
		this.changed(CHANGE.scale);
	}
	/** Both scales at once; reads as the horizontal one. */
	get scale(): number {
		return this.#scaleX;
	}
	set scale(value: number) {
		if (value === this.#scaleX && value === this.#scaleY) return;
		this.#scaleX = value;
		this.#scaleY = value;
		this.changed(CHANGE.scale);
	}
	/** Degrees counter-clockwise, any number of turns. */
	get angle(): number {
		return this.#angle;
	}
	set angle(value: number) {
		if (value === this.#angle) return;
		this.#angle = value;
		this.changed(CHANGE.place);
	}
	/** 0 to 255, multiplied down the tree. Kept as written, cut to its range when drawn. */
	get opacity(): number {
		return this.#opacity;
	}
	set opacity(value: number) {
		if (value === this.#opacity) return;
		this.#opacity = value;
		this.changed(CHANGE.look);
	}
	/** Tints the node's own picture or colours its label: 0xRRGGBB. */
	get color(): number {
		return this.#color;
	}
	set color(value: number) {
		if (value === this.#color) return;
		this.#color = value;
		this.changed(CHANGE.content);
	}

	/** The light that falls on the node's own picture, for the drawing alone: it multiplies its colours. */
	get shownColor(): number {
		return this.#shownColor;
	}
	set shownColor(value: number) {
		if (value === this.#shownColor) return;
		this.#shownColor = value;
		this.changed(CHANGE.content);
	}
	/** The colour that its picture is multiplied by in the end. */
	get tint(): number {
		return multiplied(this.#color, this.#shownColor);
	}

	/** Factors on top of scale and opacity for the drawing alone: a pressed button gives way, its box and its tweens don't notice. */
	get shownScale(): number {
		return this.#shownScale;
	}
	set shownScale(value: number) {
		if (value === this.#shownScale) return;
		this.#shownScale = value;
		this.changed(CHANGE.scale);
	}
	get shownOpacity(): number {
		return this.#shownOpacity;
	}
	set shownOpacity(value: number) {
		if (value === this.#shownOpacity) return;
		this.#shownOpacity = value;
		this.changed(CHANGE.look);
	}
}
