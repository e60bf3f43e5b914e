import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { hear, hide, loop, moveBy, once, say, show } from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

type Side = "penguin" | "camel";
/** What makes a penguin sweat. */
const WARM = ["tea", "cactus", "socks", "plug", "pepper", "sun"];

const COLD = ["ice", "skate", "snowflake", "snowman", "fish", "popsicle"];

/** What helps one of them to sleep. */
const helps = (side: Side, line: number, iconName?: string, more: PropTableEntry = {}): PropTableEntry => ({
	...right(line, `4177_${line}`, { spineName: side, ...more }),
	...(iconName ? { iconName } : {}),
});

/** A penguin has married a camel. One half of their bed must become a winter, the other one a summer. */
export class Level4177 extends PropBarFrame {
	protected readonly noticesEarly = true;
	protected waits = false;
	protected keeps = false;
	protected intro = [say(1, 26)];
	readonly refusals = {
		...Object.fromEntries(WARM.map((key) => [`${key}>penguin`, 27])),
		...Object.fromEntries(COLD.map((key) => [`${key}>camel`, 28])),
		"blanket>penguin": 27,
		"water>": 29,
		">bxg": 30,
		">window": 31,
	};
	config = itemTable("", {
		ice: helps("penguin", 2, "冰块", { before: [show("cold/ice")] }),
		skate: helps("penguin", 3, "冰鞋"),
		snowflake: helps("penguin", 4, "雪花", { before: [show("cold/snow")] }),
		snowman: helps("penguin", 5, "雪人", { before: [show("cold/snowman")] }),
		fish: helps("penguin", 6, "小鱼"),
		popsicle: helps("penguin", 7, undefined, { appears: ["water"] }),
		scarf: helps("camel", 8, undefined, { from: { figure: "penguin", wears: "scarf" }, skin: "scarf" }),
		tea: helps("camel", 9, "热茶"),
		cactus: helps("camel", 10, undefined, { appears: ["sheet"], before: [show("hot/cactus")] }),
		socks: helps("camel", 11, "袜子", { before: [show("hot/socks")] }),
		plug: right(12, undefined, {
			spineName: "camel",
			appears: ["blanket"],
			begins: [hear(22), hide("plug"), show("hot/warm")],
		}),
		pepper: helps("camel", 13, "辣椒"),
		sun: helps("camel", 14, "小太阳", { before: [show("hot/sun")] }),
		phone: {
			iconName: "电话",
			...right([15, 16], undefined, { spineName: "middle", before: [hear(23), show("po_po")] }),
		},
		kiss: { iconName: "晚安吻", ...right(17, "4177_17", { spineName: "camel" }) },
		water: { iconName: "水", ...does(hear(25), once("bxg", "shakes")), spineName: "bxg" },
		sheet: does(moveBy("sheet", 0.3, { y: -70 }), hide("sheet")),
		blanket: { iconName: "电热毯", ...does(show("hot/blanket")), spineName: "camel" },
	});
	/** They lie down, one after the other. */
	protected closing = [
		loop("camel", "sleeps"),
		loop("po_po", "sleeps"),
		loop("penguin", "sleeps"),
		moveBy("penguin", 0.3, { y: -62 }),
		say(18),
	];

	/** Both grow calmer with all that they have got, and fall asleep in the end. */
	protected idleOf(figure: string): string {
		const rows = Object.entries(this.config).filter(([, { spineName }]) => spineName === figure);
		const got = rows.filter(([row]) => this.given.has(row)).length;
		if (got < 3) return super.idleOf(figure);
		return got < rows.length ? "idle2" : "sleeps";
	}

	/** The scarf stretches from her neck to the finger. */
	holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		if (touchedNode(event)?.name !== "scarf") return;
		this.perform([data === "0" ? show("stretched") : hide("stretched")]);
		if (data === "0") this.every(0.02, this.stretch);
		else this.cancel(this.stretch);
	}

	private readonly stretch = () => {
		const [band, end] = [this.mapNode.find("stretched"), this.mapNode.find("Touch/scarf")];
		if (!band?.parent || !end) return;
		const { x, y } = band.parent.toLocal(end.toWorld());
		band.width = Math.hypot(x - band.x, y - band.y);
		band.angle = (Math.atan2(y - band.y, x - band.x) * 180) / Math.PI;
	};
}
