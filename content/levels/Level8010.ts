import { Level8010 } from "../../game/subLevelCode8/Level8010";
import { breathe, cheer, eat, land, nod, posing, shake, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, drawing, faint, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { curledCat, painting, plant, shelf, sofa } from "../kit/things";
import { level } from "../level";
import { duel } from "../scene/duel";
import { paperMotto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8010, () => {
	const FUR = "#4a4658";
	const cat = curledCat({ fur: FUR, stripes: "#35324a" });
	/** Its weight presses softly into his lap. */
	const inLap = drawing(
		"cat in a lap",
		cat.width,
		cat.height + 12,
		() =>
			[
				[0.36, 0.16],
				[0.28, 0.2],
			]
				.map(([wide, dark]) =>
					faint(dark, oval(cat.width / 2, cat.height - 4, cat.width * wide, 13, "#1d1436")),
				)
				.join("") + markup(cat),
	);

	/** The same cat on its feet. */
	const standing = picture("standing cat", 190, 190, () =>
		repainted(markup(icon("black-cat", 190)), { "#635994": FUR, "#4b4179": "#35324a", "#8379b3": "#6f6a80" }),
	);

	/** What the last attempt to get up has left of the armchair. */
	const armchair = picture(
		"armchair",
		400,
		330,
		() =>
			markup(sofa({ width: 400, height: 330, color: "#e89a5b" })) +
			line("M22 152l12 56M38 148l12 62M54 152l8 50M344 148l-8 60M360 152l-6 54M376 150l-4 48", "#8a4f28", 9) +
			line("M25 156l11 48M41 152l11 54M57 156l7 42M341 152l-7 52M357 156l-5 46M373 154l-3 40", "#fbe3b8", 4),
	);

	/** The boss, woken up. */
	const furious = picture(
		"furious cat",
		560,
		520,
		() =>
			shape("M70 230L54 10L230 110zM490 230L506 10L330 110z", FUR) +
			shape("M100 150L92 60L170 110zM460 150L468 60L390 110z", "#e58f9a") +
			oval(280, 290, 240, 210, FUR) +
			[170, 390].map((x) => oval(x, 250, 56, 50, "#ffd84d") + oval(x, 254, 12, 40, "#221f2e")).join("") +
			shape("M92 190L252 236L240 196L110 150zM468 190L308 236L320 196L450 150z", FUR) +
			shape("M256 318H304L280 344z", "#e58f9a") +
			shape("M190 376Q280 340 370 376Q350 470 280 470Q210 470 190 376z", "#7a1f35") +
			shape("M206 372l18 44l20 -52zM354 372l-18 44l-20 -52z", "#ffffff") +
			line("M20 300L130 320M16 370L132 356M540 300L430 320M544 370L428 356", "#ffffff", 5),
	);
	/** It sees in the dark, and can be seen. */
	const night = picture(
		"night",
		900,
		1700,
		() =>
			box(0, 0, 900, 1700, "#1a1030") +
			[350, 550].map((x) => oval(x, 860, 66, 56, "#ffd84d") + oval(x, 860, 13, 46, "#1a1030")).join(""),
	);
	/** It stands on the shelf, and in the end before the cat, as cats like it best. */
	const tin = (isOpen: boolean) =>
		picture(
			`cat food ${isOpen}`,
			96,
			110,
			() =>
				box(4, 16, 88, 92, "#e0323c", 12) +
				box(4, 34, 88, 54, "#fff3d8") +
				at(24, 37, markup(icon("fish", 48))) +
				oval(48, 18, 44, 14, "#c9ced8") +
				(isOpen
					? oval(48, 17, 36, 10, "#b06a4a") + oval(38, 12, 14, 8, "#d08a62") + oval(60, 14, 13, 7, "#d08a62")
					: oval(48, 17, 34, 9, "#e6eaf0")),
		);

	/** As it stands before whoever leads a meeting. */
	const plate = picture(
		"plate",
		150,
		66,
		() => box(0, 0, 150, 66, "#c98a2a", 8) + box(6, 6, 138, 54, "#fffaf0", 5),
	);

	return {
		row: {
			configId: 8010,
			levelName: "巧妙求助",
			title: "猫在她腿上睡了三天！\n悄悄求救，别吵醒它",
			time: 0,
			tipType: "C",
			lists: ["对话选择", "绝处逢生"],
		},
		clips: [effect("roar", "8010_44")],
		...duel(
			Level8010,
			{
				place: room({ wall: "#d9e8d2", floor: "#c99a6e" }),
				things: [
					paperMotto("领导在睡觉"),
					higher(thing("", icon("spider-web", 130)).at(320, 490), 90),
					higher(thing("", painting({ motif: "free", width: 170, height: 190 })).at(10, 400), 122),
					higher(thing("", standing).scaled(0.58).at(10, 400), 122),
					higher(thing("", shelf({ width: 220, height: 24 })).at(215, 372), 90),
					thing("", plant({ height: 200 })).at(-320, -70),
					thing("armchair", armchair).at(158, -62).scaled(1.2),
					person(
						"role2",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "sky", pose: "sits", face: "desperate" },
						{
							// One hand clings to the armchair, the other one begs for silence.
							idle: posing({ handL: [112, 56], handR: [112, 150], head: 5 }, { watches: "left" }),
							talk: posing(
								{ handL: [112, 56], handR: [112, 138], head: 5 },
								{ talks: true, watches: "left" },
							),
							"8040_43": cheer,
							freed: breathe({ face: "content" }),
						},
					)
						.at(158, -206)
						.scaled(1.16),
					animal("mao", inLap, { size: 260, shadow: false }, { idle: sleep, stirs: shake }).at(158, -112),
					person(
						"role1",
						"man-curly-hair",
						{ clothes: "sporty", top: "yellow" },
						{
							idle: posing(
								{ handL: [72, 42], handR: [96, 96], lean: -4, head: -5 },
								{ watches: "right", mouth: "small" },
							),
							talk: posing(
								{ handL: [72, 42], handR: [104, 132], lean: -5, head: -4 },
								{ face: "startled", talks: true, watches: "right" },
							),
							jingkong: shock({ length: 1.6 }),
							nods: nod(),
						},
						{ mao: { hat: cat } },
					)
						.at(-210, -215)
						.scaled(1.1),
					thing("name plate", plate)
						.at(236, -186)
						.scaled(0.85)
						.hidden()
						.holding(words("领导", 44, [120, 50], 0xc22f2b)),
					group(
						"chi",
						animal("", standing, { size: 190 }, { idle: eat() }).at(0, -240),
						thing("", tin(true)).at(-112, -208).scaled(0.85),
					).hidden(),
					higher(thing("shiwu", tin(false)).at(215, 442), 90),
					moving("8010_41", furious, { "8010_41": land({ length: 1.4 }) })
						.at(0, -260)
						.above(16)
						.hidden(),
					thing("dark", night).above(17).hidden(),
				],
				bubbles: ["role1", "role2"],
			},
			{
				voices: { role1: "man", role2: "woman" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "三天没见你出门了，怎么啦？",
						replies: [
							"快把这只猫搬走！",
							"领导在我腿上开会",
							["没事！（拍大腿）", "没事！（啪！拍大腿）我就爱坐着！"],
						],
						right: 2,
						smile: "全票通过",
						leaves: { shows: ["name plate"] },
					},
					{
						ask: "什么会，要开三天？",
						replies: [
							["闭着眼睛开的会", "闭着眼睛开的会，还打呼噜。"],
							["喂！散会！", "喂！散会！散会啦！"],
							["开完了！（鼓掌）", "开完了！（啪啪啪！鼓掌）你回去吧！"],
						],
						right: 1,
						smile: "呼噜做记录",
					},
					{
						ask: "那你的腿还好吗？",
						replies: [
							["好得很！（跺脚）", "好得很！（咚咚！跺脚）能跑十里！"],
							["麻死我啦！", "麻死我啦！啊啊啊！"],
							["前天就下班了", "腿？它们前天就下班了。"],
						],
						right: 3,
						smile: "没打招呼就走",
					},
					{
						ask: "你的头发怎么像鸟窝？",
						replies: [
							["领导还没批准梳", "申请交上去了，领导还没醒。"],
							["帮我吹，开最大风", "帮我吹一吹！开最大风！嗡——"],
							["新发型！（吹口哨）", "新发型！（吹口哨：嘘嘘——！）帅不帅？"],
						],
						right: 1,
						smile: "手续没办完",
					},
					{
						ask: "渴了吧？我给你倒杯水？",
						replies: [
							["来三大杯！（敲杯子）", "来三大杯！（当当当！敲杯子）"],
							["别！三天没上厕所", "别提水！我三天没上厕所了。"],
							["倒在它身上！", "往它身上倒！快！"],
						],
						right: 2,
						smile: "别提“水”字",
					},
					{
						ask: "来，我扶你站起来！",
						replies: [
							["好！一、二、三！", "好！一！二！三！"],
							["不用！（拍扶手）", "不用！（砰砰！拍扶手）再坐一年！"],
							["你看看这椅子", "上次我站了一下，椅子就成了这样。"],
						],
						right: 3,
						smile: "椅子也走不开",
					},
					{
						ask: "那这位领导，到底听谁的？",
						replies: [
							["只听开罐头的声音", "谁的都不听，只听开罐头的声音。"],
							["听我的！我说了算", "当然听我的！我说了算！……吧？"],
							["听摇滚，开大声点", "它爱听摇滚！开到最大声！"],
						],
						right: 1,
						smile: "领导耳朵灵",
					},
					{
						ask: "罐头？罐头在哪儿？",
						replies: [
							["我站起来给你拿", "你坐，我站起来给你拿！"],
							["喵！喵！（学猫叫）", "喵——！喵——！（学猫叫）罐头呢？"],
							["算了！（大哭）", "算了！（哇——！大哭）当我没说！"],
						],
						right: 0,
						hint: "架子上的鱼罐头，拖给腿上有猫的她",
					},
				],
				lines: {
					33: ["role2", "领导吃饭去了！我自由了！……我的腿呢？"],
					34: ["role1", "嘘……领导换办公室了。"],
					35: ["", "领导醒了。它决定：再开三天。"],
				},
			},
		),
	};
});
