import { Component, engine, Node, type Picture, Sprite, tween } from "../../../engine";
import { CloseUp } from "./CloseUp";
import { freeScreen } from "./freeScreen";
import { SpeechBubble } from "./SpeechBubble";
import { moreRoom } from "./TallRoom";

/** The share of what a picture has grown by which its things stand lower: more sky is better than more floor. */
export const LOWER = 0.18;

/** How near the lower picture comes in the end, at most; seconds until it is there; how far it reaches beyond what is seen. */
const [NEAREST, COMES, BEYOND] = [1.5, 0.7, 60];

/** Two framed pictures, one above the other, that show more above and below where the screen is tall. */
export class TallPictures extends Component {
	/** The upper one and the lower one: each has a "backdrop", and what stands before it in "seen". */
	pictures: Node[] = [];
	/** The backdrop of a picture that is so much higher than usual. */
	backdrop: ((more: number) => Picture) | null = null;
	/** What lies over them: first all that belongs to the upper one, then as much of the lower one. */
	over: Node | null = null;
	/** In the lower one, the middle and the width of what its last word is about. */
	about = { x: 0, width: 0 };
	/** How much higher they are now. */
	private more = 0;

	override onEnable(): void {
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	override onDisable(): void {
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

	/** All has been found: the lower picture comes near, and fills the screen. */
	comeNear(): void {
		const [upper, lower] = this.pictures;
		const [backdrop, seen] = [lower?.child("backdrop"), lower?.child("seen")];
		if (!lower?.parent || !backdrop || !seen) return;
		// What is framed is nothing to come near to.
		const view = lower.parent.get(CloseUp);
		if (view) view.enabled = false;
		const free = freeScreen(0);
		const scale = Math.min(NEAREST, free.width / this.about.width);
		const more = Math.ceil((free.height + BEYOND) / scale - backdrop.height + this.more);
		const [low, grown] = [LOWER * more, more - this.more];
		const whole = new Node("whole");
		whole.add(Sprite).picture = this.backdrop?.(more) ?? null;
		whole.y = seen.y + low;
		whole.opacity = 0;
		lower.insertChild(whole, 0);
		seen.height += grown;
		seen.anchorY = 0.5 - low / seen.height;
		const aside = Math.max(0, (seen.width * scale - free.width) / 2);
		const middle = lower.parent.toLocal({ x: free.x + free.width / 2, y: free.y + free.height / 2 });
		const x = middle.x + Math.max(-aside, Math.min(aside, -this.about.x * scale));
		tween(this.node)
			.to(COMES / 2, { opacity: 0 })
			.set({ active: false })
			.start();
		tween(whole)
			.to(COMES / 2, { opacity: 255 })
			.start();
		tween(backdrop)
			.wait(COMES / 2)
			.to(COMES / 2, { opacity: 0 })
			.start();
		tween(lower)
			.to(COMES, { x, y: middle.y - whole.y * scale, scale }, "quadOut")
			.call(() => {
				// What it covers keeps no bubble away any more.
				upper.active = false;
				for (const one of engine.scene.descendants()) if (one.inPlay) one.get(SpeechBubble)?.arrange();
			})
			.start();
	}
}
