import type { Node } from "../../engine";
import { does, following, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { hear, hide, loop, moveAll, moveBy, once, run, say, show, wait } from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

type Sleeper = "man" | "woman";

/** What is for him, who is too hot … */
const COLD = ["ice", "shirt", "mat", "fan", "melon", "popsicle", "kiss"];
/** … and for her, who is too cold. The last of it sends her to sleep. */
const WARM = ["coat", "bottle", "socks", "plug", "tea", "heater", "phone"];
const HERS = [...WARM, "bear"];
/** What of her is still cold until then. */
const STILL_COLD = [24, 33, 34, 35, 36, 37, 38];

/** What helps one of them to sleep. */
const helps = (who: Sleeper, line: number, iconName?: string, more: PropTableEntry = {}): PropTableEntry => ({
	...right(line, `4177_${line}`, { spineName: who, ...more }),
	...(iconName ? { iconName } : {}),
});

/** A couple in one bed: he is too hot to sleep, she is too cold. */
export class Level4177 extends PropBarFrame {
	protected override readonly noticesEarly = true;
	protected override waits = false;
	protected override barScrollsBack = true;
	protected override keeps = false;
	protected override intro = [say(1, 26)];
	override readonly refusals = {
		...Object.fromEntries([...WARM, "blanket"].map((key) => [`${key}>man`, 27])),
		...Object.fromEntries(COLD.map((key) => [`${key}>woman`, 28])),
		"bear>man": 32,
		"water>": 29,
		"melon>bxg": 43,
		"ice>bxg": 44,
		bxg: 45,
		">kiss": 40,
		">bxg": 30,
		">window": 31,
	};
	protected override readonly trueUntil = { 27: "he is cool", 28: "she is warm" };
	protected override follows = [
		following(
			COLD,
			run(() => this.happened("he is cool")),
		),
		following(
			HERS,
			run(() => this.happened("she is warm")),
		),
	];
	/** His lips burn, and her cheek is cold. */
	protected override readonly lacks = { man: [["kiss", 42]] } as const;
	config = itemTable("", {
		ice: helps("man", 2, "冰块", { before: [show("cold/ice")] }),
		shirt: helps("man", 3, "短袖", { skin: "shirt" }),
		mat: helps("man", 4, "凉席", { before: [show("cold/mat")] }),
		fan: helps("man", 5, "电风扇", { before: [show("cold/fan")] }),
		melon: helps("man", 6, "西瓜"),
		popsicle: helps("man", 7, undefined, { appears: ["water"] }),
		kiss: {
			...right([8, 19], "4177_8", { spineName: "woman", from: { figure: "man", wears: "kiss" } }),
		},
		coat: helps("woman", 9, "棉袄", { skin: "coat" }),
		bottle: helps("woman", 10, undefined, { appears: ["sheet"], before: [show("hot/bottle")] }),
		socks: helps("woman", 11, "袜子", { before: [show("hot/socks")] }),
		plug: right(12, "4177_12", {
			spineName: "woman",
			appears: ["blanket"],
			begins: [hear(22), hide("plug"), show("hot/warm")],
		}),
		tea: helps("woman", 13, "热茶"),
		heater: helps("woman", 14, "小太阳", { before: [show("hot/heater")] }),
		phone: {
			iconName: "电话",
			...right([15, 16], undefined, {
				spineName: "middle",
				before: [hear(23), moveAll(0.3, { woman: { x: -212 }, man: { x: 212 } }), show("po_po")],
			}),
		},
		bear: helps("woman", 17, "小熊", { needs: WARM, notYet: STILL_COLD }),
		lamp: remark(41),
		water: { iconName: "水", ...does(hear(25), once("bxg", "shakes")), spineName: "bxg" },
		sheet: does(moveBy("sheet", 0.3, { y: -70 }), hide("sheet")),
		blanket: { iconName: "电热毯", ...does(show("hot/blanket")), spineName: "woman" },
	});
	/** All three are asleep, for a moment. */
	protected override closing = [
		loop("woman", "sleeps"),
		loop("po_po", "sleeps"),
		loop("man", "sleeps"),
		wait(1.5),
		loop("man", "wakes"),
		say(18),
		loop("woman", "wakes"),
		say(21),
	];

	/** Both grow calmer with all that they have got, and fall asleep in the end. */
	protected override idleOf(figure: string): string {
		const wants = figure === "man" ? COLD : figure === "woman" ? HERS : [];
		const got = wants.filter((row) => this.given.has(row)).length;
		if (got < 3) return super.idleOf(figure);
		return got < wants.length ? "idle2" : "sleeps";
	}

	/** What the finger pulls from his face. */
	private lips: Node | null = null;

	/** His lips stretch from his face to the finger. */
	override holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		const held = touchedNode(event);
		if (held?.name !== "kiss") return;
		this.lips = held;
		this.perform([data === "0" ? show("stretched") : hide("stretched")]);
		const band = this.mapNode.find("stretched");
		// They begin where they were on his face.
		if (data === "0" && band?.parent) band.position = band.parent.toLocal(held.toWorld());
		if (data === "0") this.every(0.02, this.stretch);
		else this.cancel(this.stretch);
	}

	private readonly stretch = () => {
		const band = this.mapNode.find("stretched");
		if (!band?.parent || !this.lips?.valid) return;
		const { x, y } = band.parent.toLocal(this.lips.toWorld());
		band.width = Math.hypot(x - band.x, y - band.y);
		band.angle = (Math.atan2(y - band.y, x - band.x) * 180) / Math.PI;
	};
}
