import { type Node, type Point, type Tween, tween } from "../../../engine";

type Recipe = Tween<Node>;

/** Seconds of a swing to both sides. */
export const SWING = 0.4;

/** Movements that draw the eye to a button, to be bound to its node: `TweenUtil.shakeAction().on(node).start()`. */
export class TweenUtil {
	/** Swings to both sides so many times; without a number for ever: three swings, then a pause. */
	static shakeAction(times?: number, angle = 30, pause = 0): Recipe {
		const swing = tween();
		for (const turn of [-angle, angle, angle, -angle]) swing.by(SWING / 4, { angle: turn });
		return times ? tween().repeat(times, swing) : tween().forever(tween().repeat(3, swing).wait(pause));
	}

	/** Shrinks and grows so many times; without a number for ever, as all that follow. */
	static zoomAction(step = 0.1, times = 0, max = 1.2, min = 0.8): Recipe {
		const zoom = tween();
		for (const scale of [min, (max + min) / 2, max, (max + min) / 2]) zoom.to(step, { scale });
		return again(times, zoom);
	}

	/** Jumps on the spot. */
	static jump(times?: number): Recipe {
		return again(times, tween().by(0.1, { y: 50 }).by(0.1, { y: -50 }));
	}

	/** Grows with each jump. */
	static jumpAndZoom(times?: number, sx = 1, sy = sx): Recipe {
		const [scaleX, scaleY] = [sx || 1, sy || 1];
		const zoom = tween()
			.to(0.1, { scaleX: 1.2 * scaleX, scaleY: 1.2 * scaleY })
			.to(0.1, { scaleX, scaleY });
		return again(times, tween().together(TweenUtil.jump(1), zoom));
	}

	/** Goes out and comes back, twice. */
	static blink(): Recipe {
		return tween().repeat(2, tween().to(0.25, { opacity: 0 }).to(0.25, { opacity: 255 }));
	}

	/** Comes and goes slowly, for ever. */
	static blink2(): Recipe {
		return tween().forever(tween().to(2, { opacity: 255 }).wait(1).to(0.7, { opacity: 0 }).wait(1));
	}

	/** Flies in a curve from one place to another, both in the parent's space. */
	static ParabolaTo(seconds: number, start: Point, end: Point, height = 0, angle = 60): Recipe {
		const rise = Math.cos((angle * Math.PI) / 180);
		const [near, far] = [4, 2].map((part) => {
			const x = start.x + (end.x - start.x) / part;
			return { x, y: start.y + height + rise * x };
		});
		return tween().curve(seconds, near, far, end);
	}

	/** Squashes and stretches once, quickly. */
	static SHAKING(): Recipe {
		return settle(tween().to(0.06, { scaleX: 0.63, scaleY: 1.3 }), 0.07);
	}

	/** The same at leisure. */
	static SHAKING_SLOW(): Recipe {
		return settle(tween().to(0.15, { scaleX: 0.63, scaleY: 1.3 }), 0.17);
	}

	/** The slow echo of it. */
	static SHAKING_SLOW2(): Recipe {
		return settle(tween(), 1.02);
	}
}

function again(times: number | undefined, part: Recipe): Recipe {
	return times ? tween().repeat(times, part) : tween().forever(part);
}

function settle(recipe: Recipe, seconds: number): Recipe {
	return recipe
		.to(seconds, { scaleX: 1.1, scaleY: 0.7 })
		.to(seconds, { scaleX: 0.8, scaleY: 1.1 })
		.to(seconds, { scaleX: 1.1, scaleY: 0.95 })
		.to(seconds, { scaleX: 1, scaleY: 1 });
}
