/*
 * Builds a card level in which closed boxes are sorted into presents and pranks by the clue on
 * their front. One table pairs each clue with what is inside and a hint; its rows are turned into
 * box pictures and handed to `cardGrid`, whose result is spread into the level. Above the cards
 * stand an already opened prank and a startled girl in a party hat.
 */
import { Level9016 } from "../../game/subLevelCode9/Level9016";
import { cheer, posing, pulledDown } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { giftBox } from "../kit/things";
import { level } from "../level";
import { cardGrid } from "../scene/cards";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level9016, () => {
	// Picked with `(color * 2 + 1) % 3`, so rows 0, 1, 2 get entries 1, 0, 2, and neighbouring
	// rows differ.
	const RIBBONS = ["#ffd45e", "#fff3dc", "#ff9db8"];
	// Stepping by 3 runs through all five colours before one returns. The extra `Math.floor(color
	// / 5)` shifts the order after every five rows: row 0 takes entry 0, but row 5 takes (15 + 1)
	// % 5 = 1.
	const COLORS = ["#ff7d6b", "#5fb4e8", "#7fca7a", "#b48be0", "#ffb347"];
	/** A present, and what can be noticed about it before it is opened. */
	const present = (clue: IconName, color: number) =>
		picture(`box ${clue}`, 136, 150, () =>
			// It stands on its board, and keeps clear of the card's sides.
			at(
				11,
				148 - 146 * (0.8 + ((color * 7) % 4) * 0.03),
				markup(
					giftBox({
						width: 130,
						height: 146,
						color: COLORS[(color * 3 + Math.floor(color / 5)) % COLORS.length],
						ribbon: RIBBONS[(color * 2 + 1) % RIBBONS.length],
					}),
				) +
					disc(66, 98, 42, "#fff8e6") +
					at(31, 63, markup(icon(clue, 70))),
				0.8 + ((color * 7) % 4) * 0.03,
			),
		);
	// The corners of both bands lie on the slanting sides of the cone, so they must move along if
	// its outline changes.
	const partyHat = picture(
		"party hat",
		110,
		120,
		() =>
			shape("M55 10L96 116Q55 128 14 116z", "#ff7d6b") +
			shape("M38 54L75 62L81 78L31 70z", "#ffe38a") +
			shape("M24 90L88 98L94 112L18 104z", "#ffe38a") +
			disc(55, 12, 12, "#5fb4e8"),
	);
	/** The first one has been opened already: what was in it has come out by itself. */
	const unpacked = picture("present with a punch", 420, 470, () => {
		// Only the first piece sets a starting point; the others go on from where the last one
		// ended. A left and a right swing together move by -26, -54, so four pairs lead from 286,
		// 330 to 182, 114, close to where the glove hangs. Changing the count or a swing pulls the
		// spring away from the glove.
		const coil = times(8, (i) => `${i ? "" : "M286 330"}q${i % 2 ? "70 -4 36 -30" : "-96 -2 -62 -24"}`);
		return (
			at(
				324,
				250,
				box(-62, -16, 150, 34, "#3f86b8", 6) +
					box(-62, -16, 150, 24, "#7cc6f2", 6) +
					box(-2, -16, 30, 34, "#ffd45e"),
				1,
				62,
			) +
			line(coil, "#5f6f8f", 17) +
			line(coil, "#cdd6e4", 9) +
			hang(icon("boxing-glove", 210), 170, 100) +
			shape("M180 318H396L380 470H196z", "#5fb4e8") +
			shape("M180 318H396L392 346H183z", "#3f86b8") +
			shape("M266 318H310L306 470H270z", "#ffd45e") +
			[
				[60, 250, "#ffd45e", 20],
				[110, 300, "#ff7d6b", 60],
				[330, 130, "#7fca7a", -30],
				[376, 190, "#ff9db8", 12],
				[290, 40, "#ffd45e", 44],
				[140, 214, "#5fb4e8", -14],
			]
				.map(([x, y, color, turn]) =>
					at(Number(x), Number(y), box(-13, -6, 26, 12, `${color}`, 3), 1, Number(turn)),
				)
				.join("")
		);
	});
	// The place of a row also decides the size, colour and ribbon of its box, so reordering
	// changes how boxes look: row 0 is drawn at 0.8, row 1 at 0.89. The title speaks of twenty
	// boxes, which is the number of rows here.
	const presents: readonly (readonly [clue: IconName, inside: IconName, hint?: string])[] = [
		["musical-notes", "guitar", "选“礼物”，点画着音符的盒子"],
		["alarm-clock", "rooster", "选“恶作剧”，点画着闹钟的盒子"],
		["fly", "pile-of-poo", "选“恶作剧”，点画着苍蝇的盒子"],
		["snowflake", "soft-ice-cream", "选“礼物”，点画着雪花的盒子"],
		["paw-prints", "dog", "选“礼物”，点画着爪印的盒子"],
		["spider-web", "spider", "选“恶作剧”，点画着蜘蛛网的盒子"],
		["crying-face", "onion", "选“恶作剧”，点画着哭脸的盒子"],
		["lipstick", "joker"],
		["adhesive-bandage", "cactus", "选“恶作剧”，点画着创可贴的盒子"],
		["motor-scooter", "pizza", "选“礼物”，点画着摩托车的盒子"],
		["hundred-points", "books", "选“恶作剧”，点画着一百分的盒子"],
		["sparkles", "ring", "选“礼物”，点画着星光的盒子"],
		["cheese-wedge", "mouse-trap", "选“恶作剧”，点画着奶酪的盒子"],
		["crescent-moon", "teddy-bear", "选“礼物”，点画着月亮的盒子"],
		["sunflower", "honey-pot", "选“礼物”，点画着向日葵的盒子"],
		["carrot", "rabbit", "选“礼物”，点画着胡萝卜的盒子"],
		["candle", "birthday-cake", "选“礼物”，点画着蜡烛的盒子"],
		["boxing-glove", "face-with-head-bandage", "选“恶作剧”，点画着拳击手套的盒子"],
		["broom", "bucket", "选“恶作剧”，点画着扫帚的盒子"],
		["bubbles", "tropical-fish", "选“礼物”，点画着泡泡的盒子"],
	];

	return {
		row: {
			configId: 9016,
			levelName: "礼物还是恶作剧",
			title: "二十个盒子，一个先露馅了！\n先选礼物或恶作剧，再点盒子",
			time: 0,
			tipType: "E",
			state: 1,
		},
		card: { at: [-50, -385], width: 620 },
		...cardGrid(
			Level9016,
			livingRoom({ only: [] }),
			{ wood: "#f2dcc4", back: "#a8607a" },
			["礼物", "恶作剧"],
			presents.map(([clue, inside, hint], i) => [present(clue, i), inside, hint]),
			(acts) => [
				thing("", unpacked).at(52, -453).scaled(0.88),
				person(
					"host",
					"girl",
					{ clothes: "frock", top: "pink", build: "small", hat: pulledDown(partyHat, 26) },
					{
						idle: posing(
							{ handL: [120, 196], handR: [96, 206], lean: 9, head: 12, legR: 14 },
							{ face: "shocked", watches: "right" },
						),
						...acts,
						// Next year's present is ready.
						wins: cheer({ thing: icon("wrapped-gift", 110) }),
					},
				)
					.at(-155, -655)
					.scaled(1.42),
			],
			["恶作剧我收好，明年回礼！", "girl"],
		),
	};
});
