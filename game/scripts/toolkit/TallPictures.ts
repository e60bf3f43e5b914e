import { Component, engine, type Node, type Picture, Sprite } from "../../../engine";
import { moreRoom } from "./TallRoom";

/** The share of what a picture has grown by which its things stand lower: more sky is better than more floor. */
export const LOWER = 0.18;

/** Two framed pictures, one above the other, that show more above and below where the screen is tall. */
export class TallPictures extends Component {
	/** The upper one and the lower one: each has a "backdrop", and what stands before it in "seen". */
	pictures: Node[] = [];
	/** The backdrop of a picture that is so much higher than usual. */
	backdrop: ((more: number) => Picture) | null = null;
	/** What lies over them: first all that belongs to the upper one, then as much of the lower one. */
	over: Node | null = null;
	/** How much higher they are now. */
	private more = 0;

	onEnable(): void {
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	onDisable(): void {
		engine.scene.off("resize", this.fit, this);
	}

	private fit(): void {
		const more = Math.round(moreRoom() / 20) * 10;
		const grown = more - this.more;
		if (!grown) return;
		this.more = more;
		const picture = this.backdrop?.(more) ?? null;
		const targets = this.over?.children ?? [];
		for (const [i, one] of this.pictures.entries()) {
			const moved = (i ? -grown : grown) / 2;
			one.y += moved;
			const [from, to] = i ? [targets.length / 2, targets.length] : [0, targets.length / 2];
			for (const target of targets.slice(from, to)) target.y += moved - LOWER * grown;
			const [backdrop, seen] = [one.child("backdrop"), one.child("seen")];
			const sprite = backdrop?.get(Sprite);
			if (sprite) sprite.picture = picture;
			for (const part of [backdrop, seen]) if (part) part.height += grown;
			if (!seen) continue;
			const low = LOWER * more;
			seen.y = -low;
			seen.anchorY = 0.5 - low / seen.height;
		}
	}
}
