import { Component, Slider, stopTweens, tween } from "../../engine";
import { feelsWhereSeen } from "../scripts/toolkit/felt";

const SECONDS = 0.3;

/** Lets a tap do what a pull does: it sends the handle of its node's slider to the other end. */
export class TapSlide extends Component {
	private moved = false;

	override onLoad(): void {
		feelsWhereSeen(this.node);
		this.node.on("touchstart", this.press, this);
		this.node.on("touchmove", this.move, this);
		this.node.on("touchend", this.release, this);
	}

	private press(): void {
		this.moved = false;
		const slider = this.node.get(Slider);
		if (slider) stopTweens(slider);
	}

	private move(): void {
		this.moved = true;
	}

	private release(): void {
		const slider = this.node.get(Slider);
		if (this.moved || !slider?.enabled) return;
		const value = slider.value < 0.5 ? 1 : 0;
		tween(slider).to(SECONDS, { value }).start();
	}
}
