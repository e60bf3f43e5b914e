import { call } from "../../engine";
import { TouchInputHandler } from "../../game/scripts";
import { Level9007 } from "../../game/subLevelCode9/liquidLevels";
import type { Stance } from "../kit/figures";
import { type Motion, posing, rage, sulk } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, disc, faint, line, picture, shape, times } from "../kit/shapes";
import { mud } from "../kit/soiled";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { liquid, plank, solid } from "../scene/physics";
import { boxOfTanks, IN_LOWER_TANK, type RoomOfBox, twoTanks } from "../scene/pins";
import { bubble, stage } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level9007, () => {
	/** Grandfather's side: a bathroom with a towel that waits. */
	const bath: RoomOfBox = (width, height) =>
		box(0, 120, width, height, "#bfe3ee") +
		faint(
			0.7,
			line(
				times(7, (i) => `M${30 + i * 62} 120V${height}`) + times(8, (i) => `M0 ${130 + i * 62}H${width}`),
				"#e9f8fc",
				4,
			),
		) +
		box(0, 120, width, 12, "#5fa8bf") +
		line("M300 226H420", "#e9a33a", 10) +
		faint(0.18, box(322, 238, 84, 150, "#3a1c10", 8)) +
		box(314, 222, 84, 150, "#ff9fb0", 8) +
		box(314, 330, 84, 14, "#ffffff") +
		box(314, 222, 84, 16, "#ffc4ce", 8);
	/** The frog's side: a corner of his pond. */
	const pond: RoomOfBox = (width, height) => {
		const reed = (x: number, top: number) =>
			line(`M${x} ${height}Q${x + 8} ${(height + top) / 2} ${x} ${top}`, "#6f9a4b", 8) +
			line(`M${x} ${top + 12}V${top + 58}`, "#8a5a36", 19) +
			line(`M${x - 4} ${top + 14}V${top + 44}`, "#b98055", 5);
		return (
			fading(
				[
					[0, "#f7e6b0"],
					[0.6, "#cfdc9a"],
					[1, "#8fae6a"],
				],
				(fill) => box(0, 0, width, height, fill),
			) +
			reed(28, 290) +
			reed(62, 350) +
			reed(178, 250) +
			line(`M106 ${height}Q116 470 142 420M150 ${height}Q140 480 112 450`, "#86b35a", 9)
		);
	};

	/** A gate that goes up when its arrow is touched. */
	const gate = picture(
		"gate",
		20,
		112,
		() => box(0, 0, 20, 112, "#b5653a", 7) + box(3, 3, 7, 106, "#d98a5a", 4),
	);
	const lift = picture(
		"lift",
		64,
		64,
		() =>
			`<circle cx="32" cy="32" r="29" fill="#ff7a3d" stroke="#ffffff" stroke-width="6"/>` +
			line("M32 47V19M20 30L32 18L44 30", "#ffffff", 7),
	);

	const folded = picture(
		"folded towel",
		120,
		44,
		() =>
			box(4, 4, 112, 38, "#dfe6f0", 10) + box(4, 4, 112, 26, "#ffffff", 10) + box(88, 4, 10, 36, "#ff8fa3"),
	);
	/** He sits in it already. */
	const tub = picture(
		"wooden tub",
		380,
		170,
		() =>
			shape("M8 14H372L346 170H34z", "#c98a4e") +
			line(
				times(6, (i) => `M${66 + i * 50} 24L${74 + i * 46} 166`),
				"#a86c38",
				5,
			) +
			line("M18 62H362M28 130H352", "#8fa3b5", 13) +
			box(0, 0, 380, 26, "#e0a866", 13),
	);
	const lather = picture("lather on the chest", 130, 70, () =>
		[
			[26, 30, 20],
			[58, 42, 24],
			[94, 30, 22],
		]
			.map(([x, y, size]) => disc(x, y, size, "#d6eefb") + disc(x - 3, y - 4, size - 5, "#ffffff"))
			.join(""),
	);
	const foam = picture("foam", 150, 70, () =>
		[
			[28, 48, 22],
			[62, 34, 28],
			[100, 32, 26],
			[126, 50, 20],
			[80, 52, 18],
		]
			.map(([x, y, size]) => disc(x, y, size, "#d6eefb") + disc(x - 3, y - 4, size - 5, "#ffffff"))
			.join(""),
	);

	/** Somebody who has come for the same, with a towel round him. */
	const waiting = (name: string, glad: Motion, stance: Stance = { handL: [30, 70], handR: [74, 10] }) =>
		person(
			name,
			"boy",
			{ animal: "frog", clothes: "towel", top: "white", skin: "green", build: "small", hat: folded },
			{ idle: posing(stance, { watches: "up" }), idle2: glad },
		);

	const raise = () => call("", Level9007, "upMoveKey");

	return {
		row: {
			configId: 9007,
			orderId: 9913,
			levelName: "爷爷泡澡",
			title: "清水给爷爷，泥汤给青蛙\n插销别拉错",
			time: 120,
			tipType: "D",
		},
		card: { at: [50, -270], width: 640 },
		...stage({
			// They fit into their tanks.
			isFixed: true,
			place: bathroom({ only: [] }),
			things: [
				boxOfTanks("bath box", { color: "#e2ccb0" }, bath, pond),
				waiting("frog", posing({ handL: [6, 150], handR: [6, 150], head: -4, lean: -3 }, { face: "happy" }), {
					handL: [6, 110],
					handR: [6, 110],
					head: 6,
					lean: -1,
				})
					.at(228, -468)
					.scaled(1.22),
				person(
					"yeye",
					"old-man",
					{ clothes: "trunks", bottom: "#8b4513", legs: false, shadow: false },
					{
						idle: posing(
							{ handL: [70, 40], handR: [70, 150], lean: -5, head: -6 },
							{ face: "angry", watches: "right", look: { hat: foam, wears: lather } },
						),
						// He keeps his head down: there is a plank above it.
						idle_kaixin: posing(
							{ handL: [92, 150], handR: [40, 60], lean: -5, head: -6 },
							{ face: "laughing", watches: "right" },
						),
						idle0_zang: rage({ look: { wears: mud() } }),
						idle_dry: sulk(),
					},
				)
					.at(-120, -600)
					.scaled(1.4),
				liquid({
					name: "water1",
					color: 0x46b6f2,
					radius: 0.25,
					blocks: [{ x: 0, y: 443, width: 572, height: 140 }],
				}),
				liquid({
					name: "water2",
					color: 0x8a8a2c,
					radius: 0.25,
					blocks: IN_LOWER_TANK,
				}),
				// What runs down there falls into it.
				thing("", tub).anchor(0.5, 0).at(-118, -470),
				twoTanks(),
				plank(9, 17, 36, 180, 20, 8),
				// It leads the water back over his head.
				thing("soap", icon("soap", 56)).at(-292, -24).turned(-18),
				plank(17, -250, -70, 180, 16, -18),
				plank(19, 236, 10, 70, 16, -14),
				plank(14, 138, -462, 50, 24, -45),
				plank(15, 322, -462, 50, 24, 45),
				plank(11, 228, -482, 250, 28),
				solid(thing("key4", gate).at(-76, 74)).holding(
					thing("lift", lift)
						.at(0, 0)
						// A tap lifts it, and so does a pull, wherever the finger ends.
						.with(TouchInputHandler, {
							minPosition: 0,
							upCallbackOther: raise(),
							downMoveCallbackOther: raise(),
							leftEndCallbackOther: raise(),
							rightEndCallbackOther: raise(),
							isSuccessHide: true,
						}),
				),
			],
			bubbles: [bubble("yeye", -120, -356, { below: true })],
		}),
		speech: [
			says(1, "yeye", "青蛙，你怎么越洗越脏？", "oldMan"),
			says(2, "yeye", "我来泡澡，不是来种藕！", "oldMan"),
			says(3, "yeye", "水都给青蛙了，我干搓？", "oldMan"),
		],
	};
});
