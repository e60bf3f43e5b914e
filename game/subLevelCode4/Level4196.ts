import { type Node, type Running, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import {
	type Cue,
	hide,
	loop,
	moveOnto,
	moveTo,
	say,
	show,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import type { Drop } from "../scripts/toolkit/LevelAnswers";
import { isSeenAt, middleOf } from "../scripts/toolkit/reach";
import type { TouchLike } from "../scripts/toolkit/touchLike";

/** Something to take along. */
interface Thing {
	readonly name: string;
	/** The answer that it is. */
	readonly answer?: number;
	readonly isSomebody?: boolean;
}

/** What somebody may take along for thirty days alone. */
export const THINGS: Readonly<Record<string, Thing>> = {
	pj: { name: "啤酒" },
	nanyou: { name: "男朋友", isSomebody: true },
	diannao: { name: "电脑" },
	shouji: { name: "手机" },
	chuang: { name: "大床", answer: 2 },
	bjl: { name: "冰淇淋" },
	nvyou: { name: "女朋友", isSomebody: true },
	wifi: { name: "wifi" },
	kongtiao: { name: "空调", answer: 1 },
	shejiao: { name: "社交手机", answer: 4 },
	shiwu: { name: "食物补给箱 ", answer: 3 },
};
const MOST = 4;
/** Seconds in which the choice is read out before it is judged. */
const SUSPENSE = 4;
/** So far over the button it is said what is missing: it covers nothing that can be chosen. */
const ABOVE = 106;

/** Four things are chosen, and some only make sense together. The button decides. */
export class Level4196 extends ToolkitFrame {
	protected override total = MOST;
	protected override introWaits = false;
	protected override closing = [show("dianshi/chuang2", "dianshi/ta"), loop("ta", "enjoys"), say(2, 3)];
	private chosen: string[] = [];
	/** What is chosen swells and shrinks. */
	private pulses: readonly Running[] = [];

	/** Nothing is won before the button has been pressed. */
	protected override allRight(): boolean {
		return this.isDecided && super.allRight();
	}

	/** A thing is tapped: it is chosen, or no longer. */
	override clickCall(_event: TouchLike, name = ""): void {
		this.choose(name);
	}

	/** The same for those that can be dragged, too. */
	override DargCall(_dragged: Node, _target: Node, _key: string, name = ""): void {
		this.choose(name);
	}

	private choose(name: string): void {
		if (this.isDecided) return;
		GameApp.eventManager.emit("isStartEvent");
		if (this.chosen.includes(name)) this.leave(name);
		else if (this.chosen.length < MOST) {
			GameApp.audioManager.playEffect("yes");
			this.chosen.push(name);
			const { answer } = THINGS[name];
			if (answer) this.updateTipsArray(answer);
		}
		this.mark();
	}

	/** It is no longer chosen, and no longer an answer. */
	private leave(name: string): void {
		if (!this.chosen.includes(name)) return;
		this.chosen = this.chosen.filter((one) => one !== name);
		const { answer } = THINGS[name];
		if (!answer) return;
		this.layerScript?.changeENewTipsState(answer);
		GameApp.eventManager.emit("showProgress", -1);
	}

	/** Each chosen thing shows its place in the choice, and pulses. */
	private mark(): void {
		for (const pulse of this.pulses) pulse.stop();
		this.pulses = this.chosen.flatMap((name) => {
			const badge = this.thing(`${name} mark`);
			if (!badge) return [];
			const swells = tween().to(0.3, { scaleX: 1.25, scaleY: 1.25 }).to(0.3, { scaleX: 1, scaleY: 1 });
			return [tween(badge).forever(swells).start()];
		});
		this.perform(
			Object.keys(THINGS).flatMap((name) => {
				const place = this.chosen.indexOf(name) + 1;
				const mark = `${name} mark`;
				return place ? [write(`${mark}/place`, `${place}`), show(mark)] : [hide(mark)];
			}),
		);
	}

	/** A computer can do without: only a telephone is in the hand all day. */
	protected override droppedOn(there: Node, thing: Node): void {
		if (there.name === "diannao" && thing.name === "wifi") this.answerBy(9);
		else if (there.name in THINGS && thing.name in THINGS) this.answerBy(10);
		else super.droppedOn(there, thing);
	}

	/** The computer answers wherever the router falls on it, also where a neighbour is near. */
	protected override notTaken(drop: Drop): void {
		const computer = this.thing("diannao");
		const isOnIt = drop.item.name === "wifi" && !!computer && isSeenAt(computer, middleOf(drop.item));
		if (isOnIt) this.droppedOn(computer, drop.item);
		else super.notTaken(drop);
	}

	/** Two things become one, where the second one was. */
	override TriggerCall(dragged: Node, target: Node, _key: string, made = ""): void {
		for (const { name } of [dragged, target]) this.leave(name);
		// What was said of a pair that doesn't fit no longer holds.
		this.hideAllduihua();
		this.mark();
		GameApp.audioManager.playEffect("yes");
		this.perform([moveOnto(made, target.name, 0), hide(dragged.name, target.name), show(made)]);
	}

	/** The button: with four things the choice is made. */
	over(): void {
		if (this.isDecided) return;
		if (this.chosen.length < MOST) {
			const screens = GameApp.uiManager;
			const place = this.thing("over")?.toWorld({ x: 0, y: ABOVE });
			screens?.showToast("请选择四样物品", undefined, place && screens.toastRoot.toLocal(place).y);
			return;
		}
		const names = this.chosen.flatMap((name, i) => [
			write(`dianshi/name${i + 1}`, THINGS[name].name),
			wait(SUSPENSE / MOST),
		]);
		const shown = [
			hide("ying_zhan", "chuang"),
			loop("zhuchi", "marvels"),
			moveTo("zhuchi", 0, { x: -70, y: -520 }),
			show("dianshi"),
			...names,
		];
		if (this.chosen.every((name) => THINGS[name].answer)) this.end(true, ...shown, ...this.closing);
		else
			this.loseCall([
				...shown,
				...this.remains(),
				show("dianshi/ta"),
				loop("ta", "regrets"),
				say(this.regret()),
			]);
	}

	/** What somebody still has of a wrong choice: the bed, or else a drink, or an ice cream. */
	private remains(): Cue[] {
		if (this.chosen.includes("chuang")) return [show("dianshi/only bed")];
		const left = ["pj", "bjl"].find((name) => this.chosen.includes(name));
		return left ? [wear("ta", left)] : [];
	}

	/** What becomes of somebody with that choice: company is against the rules, or the first thing that is missing. */
	private regret(): number {
		if (this.chosen.some((name) => THINGS[name].isSomebody)) return 8;
		return 4 + ["shiwu", "shejiao", "chuang", "kongtiao"].findIndex((name) => !this.chosen.includes(name));
	}
}
