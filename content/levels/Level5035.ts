/*
 * Sets out one living room in two states for a find-the-difference level: a mess first, then the
 * same room tidied by the thief. The few pictures drawn here go into one list of things, where an
 * entry holds either what stays or a first and a second state, with null where a state has
 * nothing. pairScene makes the scene from that list, and its result is spread beside the row and
 * the card. The name "thief" ties the figure to its last word and its ending, so it must read
 * alike in all three places.
 */
import { Level5035 } from "../../game/subLevelCode5/clickFindLevels";
import { keeping, posing, sleep, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture } from "../kit/shapes";
import { splash } from "../kit/soiled";
import { apron, cover as blanket, lamp, painting, sofa, table, television } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, differsAt, instead, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

export default level(Level5035, () => {
	/** What has been on the floor for a while. */
	const spilt = picture(
		{ name: "spilt puddle", flat: true },
		130,
		60,
		() => `<g transform="scale(1.3 .6)">${splash(50, 46, 36, "#d9b46e")}</g>`,
	);

	/** So clean that the lamp shows in it. */
	const shine = picture(
		{ name: "shining tiles", flat: true },
		130,
		60,
		() =>
			faint(0.55, oval(65, 38, 64, 20, "#8fcdf2")) +
			faint(0.6, oval(56, 34, 34, 7, "#ffffff")) +
			hang(icon("sparkles", 38), 96, 26),
	);
	// The pin comes last and so lies over the upper edge of the paper: its disc reaches from y 4
	// to 20, while the paper begins at 10.
	const pinned = picture(
		{ name: "note on the wall", flat: true },
		70,
		80,
		() =>
			box(6, 10, 58, 66, "#fff3b0", 3) +
			line("M16 34H54M16 47H50M16 60H38", "#8a7a5a", 4) +
			disc(35, 12, 8, "#e5484d") +
			disc(32, 9, 3, "#ffb0b0"),
	);

	/** He has slid down to one side. */
	const slumps = keeping(sleep(), { lean: 14, head: 17, handR: [96, 70] });

	// Called twice, so that the crooked and the straight painting share name, size and place and
	// differ only by the turn of 16.
	const hung = () => thing("painting", painting({ motif: "hills", width: 110, height: 90 })).at(-110, 150);

	// The title promises 12 differences and the list must keep to that: nine from differs, one
	// from differsAt and two in the thief's own changes. instead takes no label, so the differsAt
	// after it names the straightened painting; both hold -110, 150 and must move together. Sofa,
	// owner and blanket are listed from back to front.
	return {
		row: {
			configId: 5035,
			levelName: "小偷来过",
			title: "昨晚小偷来过，家里怎么变干净了？\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [120, -165], width: 480 },
		...pairScene(Level5035, {
			place: livingRoom({ width: 1100, time: "night", only: ["window"] }),
			ground: livingRoom({ time: "night", only: [] }),
			floor: 0.56,
			lastWord: ["thief", "太乱了，我实在看不下去！", "man"],
			endings: { thief: work() },
			things: [
				instead(hung().turned(16), hung()),
				differsAt("画扶正了", painting({ motif: "hills", width: 110, height: 90 }), -110, 150, 100),
				differs("留了纸条", null, pinned, 40, 150, 64),
				put(lamp({ on: true }), 310, 30, 84),
				differs("裤衩收了", "briefs", null, 310, 108, 64, -12),
				laid(
					table({ width: 170, height: 80 }),
					-266,
					-50,
					differs("电视关了", television({ on: true }), television({ on: false }), 0, 0, 130),
				),
				put(sofa(), -20, -20, 330),
				somebody(
					"owner",
					"man-red-hair",
					-40,
					-120,
					{ clothes: "tshirt", top: "yellow", pose: "sits" },
					slumps,
					{},
					1.1,
				),
				differs("盖了被子", null, blanket({ kind: "blanket", color: "#e8909c" }), -40, -60, 180),
				differs("袜子收了", "socks", null, 66, -26, 62, 82),
				differs("地板擦亮", spilt, shine, 36, -184, 130),
				somebody(
					"thief",
					"ninja",
					200,
					-200,
					{ top: "black", bottom: "black", holds: icon("money-bag", 150) },
					posing({ handL: [16, 150], handR: [100, 24], lean: 10, head: 6, legL: -14 }, { watches: "left" }),
					{
						拿起扫帚: ["hand", { holds: icon("broom", 220) }, "broom"],
						系上围裙: ["chest", { clothes: "apron" }, toned(apron(), "#b4c8ea", 0.75)],
					},
					1.2,
				),
				laid(
					table({ width: 270, height: 64 }),
					-206,
					-200,
					differs("外卖换茶", "takeout-box", "teapot", -90, 0, 74),
					differs("报纸收了", "rolled-up-newspaper", null, -8, 0, 66),
					put("cat", 80, 0, 96),
					differs("猫系领结", null, "ribbon", 62, 22, 34),
				),
			],
		}),
	};
});
