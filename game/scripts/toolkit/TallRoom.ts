import { Component, engine } from "../../../engine";

/** The height of the screen for which scenes are made, and the most that a taller one may have more. */
const [USUAL, MOST] = [1334, 420];

/** How much higher the screen is than the one for which scenes are made. */
export const moreRoom = (): number => Math.max(0, Math.min(MOST, engine.view.height - USUAL));

/** Takes its share of the room that a tall screen has more: its node stands higher or lower there, and is larger. */
export class TallRoom extends Component {
	/** So much of that room it stands higher. */
	rise = 0;
	/** So much larger it is for every unit of that room, but never more than `most` times. */
	grows = 0;
	most = 2;
	/** It grows from this height of its own. */
	from = 0;
	/** How much higher it stands now, and how many times larger it is. */
	private now = { y: 0, scale: 1 };

	onEnable(): void {
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	onDisable(): void {
		engine.scene.off("resize", this.fit, this);
	}

	private fit(): void {
		const { node, now } = this;
		const room = moreRoom();
		const scale = Math.min(this.most, 1 + this.grows * room);
		const y = this.rise * room + this.from * (1 - scale);
		node.y += y - now.y;
		node.scaleX *= scale / now.scale;
		node.scaleY *= scale / now.scale;
		this.now = { y, scale };
	}
}
