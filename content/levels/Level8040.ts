/*
 * Builds a conversation level in an old room at night: a woman presses a bowl on a man, and the
 * player picks what he answers. The callback first draws the pictures, then returns one object
 * with the config row, the card, the scene and whatever conversation adds to it. Several pictures
 * serve more than one place, so a change to the hairpin shows both above the shelf and on her
 * head. Things that turn up later are already in the scene but hidden, among them the open chest,
 * the treat and the straw.
 */
import { Level8040 } from "../../game/subLevelCode8/Level8040";
import { adore, cheer, drink, point, shiver, sulk, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { longArm, shelf, windowFrame } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { motto } from "../scene/motto";
import { person, replyProps, uneasy } from "../scene/people";
import { choosePanel, conversation, dish, largeBubbles, talkCounter } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

/**
 * The pictures are constants of this callback and have to stand above the return, since the scene
 * reads them while it is put together. Inside a drawing y grows downwards, but the places in the
 * scene count upwards from the middle of a thing.
 */
export default level(Level8040, () => {
	// One function draws both states, and isOpen goes into the name so that the two pictures stay
	// apart. Both measure 150 by 130 with the body at the same spot, so heguan can give way to
	// hekai without a jump. The closed lid reaches down to 22 + 44 = 66 and the body, painted
	// after it, starts at 60 and covers the seam. With its middle at 448 the chest ends at 383,
	// just on the shelf, whose top is at 370 + 12 = 382.
	const chest = (isOpen: boolean) =>
		picture(
			`chest ${isOpen}`,
			150,
			130,
			() =>
				(isOpen
					? box(8, 0, 134, 40, "#8f3d2a", 10) + box(10, 34, 130, 30, "#3a1d16")
					: box(4, 22, 142, 44, "#b5533a", 12)) +
				box(8, 60, 134, 66, "#a3452f", 8) +
				box(62, 54, 26, 28, "#f5b730", 5),
		);
	// Later pieces lie over earlier ones, so the rim and the drink must follow the bowl. The
	// pearls sit by turns at 24 and 29, for i % 2 is 0, 1, 0, 1. Without join the array would put
	// commas into the markup.
	const medicine = picture(
		"medicine",
		130,
		90,
		() =>
			shape("M6 24Q10 88 65 88Q120 88 124 24z", "#f3f6fa") +
			line("M18 54Q65 76 112 54", "#5087ff", 6) +
			oval(65, 24, 60, 17, "#dfe7f0") +
			oval(65, 25, 50, 12, "#9a6238") +
			[36, 58, 78, 96].map((x, i) => disc(x, 24 + (i % 2) * 5, 6, "#3a1d16")).join(""),
	);
	/** What she brings in the end looks quite different. */
	const treat = picture(
		"bowl with hearts",
		136,
		94,
		() =>
			shape("M5 26Q9 92 68 92Q127 92 131 26z", "#ff9dbb") +
			[30, 68, 106].map((x, i) => hang(icon("white-heart", 26), x, i === 1 ? 70 : 58)).join("") +
			oval(68, 26, 63, 19, "#ffd3e0") +
			oval(68, 27, 53, 14, "#dcae80") +
			[38, 60, 82, 102].map((x, i) => disc(x, 26 + (i % 2) * 5, 6, "#3a1d16")).join(""),
	);
	// The same path is drawn twice, 19 wide in dark green and then 12 wide in light green, which
	// leaves an edge of 3.5 on either side. Change both paths together, or the edge comes loose.
	const straw = picture(
		"straw",
		90,
		140,
		() =>
			oval(16, 128, 15, 5, "#6f4427") +
			line("M16 122L44 34L74 22", "#178a4c", 19) +
			line("M16 122L44 34L74 22", "#2fc06e", 12) +
			line("M50 26L62 22M36 46L50 50", "#178a4c", 4),
	);
	// The three wisps start at x 18, 45 and 72. Each climbs from 66 by 32 and then 30 to end at 4,
	// and the t command mirrors the first curve so that the wisp bends back.
	const steam = picture({ name: "steam", flies: true }, 90, 70, () =>
		times(3, (i) => line(`M${18 + i * 27} 66q-12 -16 0 -32t0 -30`, "#ffffffcc", 7)),
	);
	// Five petals stand 72 degrees apart on a circle of 17 around (102, 28); the factor turns
	// degrees into radians for cos and sin. At turn 0 the petal's middle is at 119, and with its
	// radius of 11 it just touches the right edge at 130, so larger petals need a wider picture.
	const hairpin = picture(
		"hairpin",
		130,
		90,
		() =>
			line("M10 82L96 30", "#f5b730", 9) +
			[0, 72, 144, 216, 288]
				.map((turn) =>
					disc(
						102 + 17 * Math.cos((turn * Math.PI) / 180),
						28 + 17 * Math.sin((turn * Math.PI) / 180),
						11,
						"#ff7aa5",
					),
				)
				.join("") +
			disc(102, 28, 9, "#ffd24a"),
	);

	/** What he sees in the steam. */
	const omen = picture({ name: "skull of steam", flies: true }, 210, 270, () =>
		faint(
			0.78,
			at(
				15,
				0,
				recolored(markup(icon("skull", 180)), (own) => mix(own, "#d9f2df", 0.4)),
			) + line("M84 262q-24 -30 4 -58t-4 -40M124 262q24 -30 -4 -58t4 -40", "#d9f2df", 13),
		),
	);

	/** What rises from the last bowl. */
	const heart = picture({ name: "heart of steam", flies: true }, 150, 150, () =>
		faint(0.8, markup(icon("pink-heart", 150))),
	);

	// The bowl holds the treat, the straw and the touch area, so all of them move with it. In the
	// group yan the skull shows first, and the heart waits hidden at nearly the same place. A
	// reply is a pair: the short text for the button, then the sentence he speaks. Rounds four and
	// seven carry a hint instead of a smile, because there words are not enough and something has
	// to be dragged. Entry 34 is a sound whose name repeats level and number, so renumber both
	// together.
	return {
		row: {
			configId: 8040,
			levelName: "大郎躲药",
			title: "“大郎，该喝药了！”\n想个办法，躲过这一碗",
			time: 0,
			tipType: "E",
		},
		card: { at: [0, 85], width: 740 },
		scene: mapScene({
			place: oldRoom({ time: "night", only: [] }),
			things: [
				motto("良药苦口", "old"),
				thing("", windowFrame({ time: "night", style: "lattice", width: 200, height: 230 })).at(150, 400),
				higher(thing("", shelf({ width: 220, height: 24 })).at(-240, 370), 40),
				higher(thing("heguan", chest(false)).at(-240, 448), 40),
				higher(thing("hekai", chest(true)).at(-240, 448).hidden(), 40),
				higher(thing("jc", hairpin).at(-240, 500).hidden(), 40),
				nearer(
					uneasy(
						person(
							"dalang",
							"man-wearing-turban",
							{ clothes: "robe", top: "teal", build: "fat" },
							{ idle2: talk, drinks: drink({ length: 2.4, thing: treat }), happy: cheer, fears: shiver },
							{
								...replyProps({
									1: "flatbread",
									2: "spoon",
									3: "folding-hand-fan",
									5: "mirror",
									6: "bouquet",
								}),
								tea: { holds: icon("bubble-tea", 110) },
							},
						),
					)
						.at(-205, -200)
						.scaled(1.05),
					1.14,
				),
				nearer(
					person(
						"nz",
						"woman",
						{ clothes: "robe", top: "rosy" },
						{
							idle2: talk,
							"idle4(sheng-qi": sulk({ length: 1.4 }),
							"hu-tou": sulk({ length: 1.2 }),
							stern: sulk,
							loves: adore({ length: 2 }),
							// It is for him.
							urges: point({ side: "left", face: "happy" }),
						},
						{ jc: { hat: hairpin } },
					)
						.at(200, -200)
						.scaled(1.2),
					1.14,
				),
				talkCounter("#a8573c"),
				dish("bing", icon("stuffed-flatbread", 90), -320),
				group(
					"yan",
					thing("omen", omen).at(34, 30).scaled(0.84),
					thing("heart", heart).at(45, 30).hidden(),
					thing("", steam).at(60, -95),
				),
				// Whoever takes hold of the straw has the bowl.
				thing("yao", medicine)
					.at(60, -160)
					.holding(
						thing("treat", treat).hidden(),
						thing("straw", straw).at(34, 76).hidden(),
						area("rect", 7, 50, 144, 191),
					),
				thing("zm", icon("bubble-tea", 360)).at(0, 130).above(16).hidden(),
				grabber(longArm("#ffc9a3", "painted", "#ffb0c8")),
			],
			bubbles: [bubble("dl", -205, 255, largeBubbles), bubble("nv", 200, 315, largeBubbles)],
			beside: [choosePanel(Level8040)],
		}),
		...conversation(new Level8040().ansArr, {
			voices: { nv: "woman", dl: "man" },
			asks: "nv",
			replies: "dl",
			rounds: [
				{
					ask: "大郎，该喝药了！",
					replies: [
						["好，一口闷", "好！我一口闷！"],
						["真香，加两勺", "真香！再加两勺！"],
						["咳的是饼渣", "我没病！我咳的是饼渣！"],
					],
					smile: "多喝水就好",
				},
				{
					ask: "一点都不苦，我放了糖的！",
					replies: [
						["那你先尝一口", "不苦？那你先尝一口！"],
						["再加点盐", "那再加点盐，我口味重。"],
						["快端过来", "放了糖？快端过来！"],
					],
					smile: "夫妻要分享",
				},
				{
					ask: "快趁热喝，凉了就没用了！",
					replies: [
						["烫也喝！", "烫也喝！舌头不要了！"],
						["吹一吹就喝", "我吹一吹……呼，喝了！"],
						["那就等它凉", "没用了？那就等它凉吧！"],
					],
					smile: "等到明年",
				},
				{
					ask: "你是不是不爱我了？光说不算，拿出来看看！",
					replies: [
						["爱，连药都爱", "爱！连你的药都爱！"],
						["爱你，不爱药", "我爱你，不爱药！"],
						["爱是什么馅的", "爱？爱是什么馅的？"],
					],
					hint: "架子上的箱子往上掀，里面的发簪拖给她",
				},
				{
					ask: "我戴着好看吗？……咦，药呢？",
					replies: [
						["太好看，我全忘了", "太好看了！我什么都忘了！"],
						["在桌上，别忘了", "在桌上呢，我帮你记着！"],
						["好像倒花盆里了", "倒花盆里了。花都卷了。"],
					],
					smile: "什么药来着",
				},
				{
					ask: "我和药，你选哪一个？",
					replies: [
						["选你", "选你！"],
						["选你，选你", "选你，选你！"],
						["药是谁？不认识", "药？谁呀？不认识！"],
					],
					smile: "药不会生气",
				},
				{
					ask: "药倒了！这碗是我买的。光说不算，喝不喝？",
					replies: [
						["喝！明年喝", "喝！明年一定喝！"],
						["等我弟弟回来", "等我弟弟回来，他替我喝！"],
						["我在减肥", "我在减肥，连水都不喝！"],
					],
					hint: "碗里的吸管，拖给大郎",
				},
			],
			lines: {
				29: ["dl", "娘子，再来碗珍珠多的！"],
				30: ["nv", "那就张嘴！我来喂你！"],
				31: ["nv", "呀，金钗！药先放一放。"],
				32: ["dl", "咕咚……咦？这是奶茶！"],
				33: ["nv", "我排了两个时辰的队！你躲什么？"],
				34: effect("sigh", "8040_34"),
				35: ["nv", "特意给你买的！你喝！"],
				36: ["dl", "我哪敢碰！帮我编一句！"],
				37: ["nv", "天天吃饼！你就没藏点别的？"],
				38: ["dl", "我哪敢碰！先哄好她！"],
			},
		}),
	};
});
